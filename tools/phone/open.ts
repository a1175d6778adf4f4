import { existsSync, readFileSync, writeFileSync } from 'node:fs'
import { createContext, Script } from 'node:vm'
import { getConfig } from 'expo/config'
import { ROOT } from '../processes.ts'
import { type Kept, nativeSide } from './native.ts'

// Opens the script of the Android app, and prints what can be pressed on its first screen, how much
// processor time it took to get there and how many modules ran: `node open.ts SCRIPT KEPT CACHE`

interface AppRegistry {
  runApplication(name: string, options: object): void
}

const [file = '', kept = '', cache = ''] = process.argv.slice(2)
const held: Kept = JSON.parse(kept)
const { exp } = getConfig(ROOT, { isPublicConfig: true, skipSDKVersionRequirement: true })

function fail(error: unknown) {
  console.error(error)
  process.exit(1)
}
process.on('uncaughtException', fail)
process.on('unhandledRejection', fail)
setTimeout(fail, 120_000, 'No screen came that can be used')

// Phones get bytecode, and compile nothing. Here the first run leaves what it has compiled.
const cachedData = existsSync(cache) ? readFileSync(cache) : undefined
const script = new Script(readFileSync(file, 'utf8'), { filename: file, cachedData })

const workUntilNow = () => {
  const { user, system } = process.threadCpuUsage()
  return (user + system) / 1000
}
const before = workUntilNow()

type Factory = (...args: unknown[]) => void
type DefineModule = (factory: Factory, ...rest: unknown[]) => void

let modules = 0
/** Wraps Metro's `__d`, which registers a module's factory, to count the factories that run. */
const countModules =
  (define: DefineModule): DefineModule =>
  (factory, ...rest) =>
    define(
      (...args) => {
        modules++
        factory(...args)
      },
      ...rest,
    )

function end(buttons: string[]) {
  if (buttons.length === 0) return
  const work = workUntilNow() - before
  if (!cachedData) writeFileSync(cache, script.createCachedData())
  console.log(JSON.stringify({ work, modules, buttons }))
  process.exit()
}

let registry: (() => AppRegistry) | undefined
const phone = createContext({
  ...nativeSide(exp, held, end),
  RN$handleException: fail,
  RN$registerCallableModule(name: string, find: () => AppRegistry) {
    if (name === 'AppRegistry') registry = find
  },
})
Object.assign(phone, { global: phone, self: phone, window: phone })
let define: DefineModule
Object.defineProperty(phone, '__d', {
  get: () => define,
  set(metroDefine: DefineModule) {
    define = countModules(metroDefine)
  },
})
script.runInContext(phone)
registry?.().runApplication('main', { rootTag: 1, initialProps: {} })
