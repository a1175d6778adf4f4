import { existsSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs'
import { dirname, join, parse } from 'node:path'
import { fingerprint, whileLocked } from './files.ts'
import { mergeSharedScripts } from './mergeSharedScripts.ts'
import { PROGRAMS, ROOT, run } from './processes.ts'

const SOURCES = [
  'src',
  'assets',
  'public',
  'index.ts',
  'app.config.ts',
  'babel.config.cjs',
  'metro.config.cjs',
  'package-lock.json',
]

/** Settings that `app.config.ts` reads: another value is another build. */
function settings(env: NodeJS.ProcessEnv): string {
  const names = Object.keys(env).filter((name) =>
    /^(APP_|EXPO_PUBLIC_|LOCAL_(PORT|URL)$|LOOK_AT$)/.test(name),
  )
  return JSON.stringify(names.sort().map((name) => [name, env[name]]))
}

/** How long a part of the first script may be. */
const PART = 250_000

/**
 * Cuts the script that the page starts with into parts. Browsers compile them side by side, which takes
 * a third of the time that they need for the whole.
 */
function cutFirstScript(folder: string): void {
  const page = join(folder, 'index.html')
  const html = readFileSync(page, 'utf8')
  const [tag, path] = /<script src="([^"]+\/index-[^"]+)" defer><\/script>/.exec(html) ?? []
  if (!tag || !path) throw new Error('The page starts with no script')

  const parts: string[] = []
  let part = ''
  // Each module is a statement of its own, at the beginning of a line.
  for (const module of readFileSync(join(folder, path), 'utf8').split(/^(?=__d\()/m)) {
    if (part && part.length + module.length > PART) {
      parts.push(part)
      part = ''
    }
    part += module
  }
  parts.push(part)

  rmSync(join(folder, path))
  const tags = parts.map((part, place) => {
    const name = path.replace('index-', `index-${place}-`)
    writeFileSync(join(folder, name), part)
    return tag.replace(path, name)
  })
  writeFileSync(page, html.replace(tag, tags.join('')))
}

/**
 * Has browsers compile all functions of a script in the background while it loads, instead of each on
 * its first call, which would delay the screen. Nearly all of them are called.
 */
function compileEarly(folder: string): void {
  for (const file of readdirSync(folder)) {
    if (!file.endsWith('.js')) continue
    const path = join(folder, file)
    writeFileSync(path, `//# allFunctionsCalledOnLoad\n${readFileSync(path, 'utf8')}`)
  }
}

/**
 * Builds the app for the browser, when anything changed that it is made of, and gives the folder.
 * Its service addresses are paths, so it works with the services on any port. `alone` names a file
 * whose component `App` is built in place of the app.
 */
export function buildWeb(alone?: string): Promise<string> {
  const folder = join(ROOT, alone ? `dist/web-${parse(alone).name}` : 'dist/web')
  return whileLocked(`${folder}.lock`, async () => {
    const stamp = `${folder}.made-from`
    const env = {
      LOCAL_URL: '',
      LOOK_AT: alone ?? '',
      CI: '1',
      // Nobody needs the source maps of this build, which the ids are for.
      NO_DEBUG_IDS: '1',
      // Exports values instead of live bindings, which makes the scripts a tenth smaller.
      EXPO_UNSTABLE_LIVE_BINDINGS: '0',
    }
    const sources = alone ? [...SOURCES, dirname(alone)] : SOURCES
    const current = fingerprint(ROOT, sources, settings({ ...process.env, ...env }))
    if (existsSync(stamp) && readFileSync(stamp, 'utf8') === current) return folder

    console.log('Building the app …')
    const fresh = `${folder}.new`
    rmSync(fresh, { recursive: true, force: true })
    const words = [PROGRAMS.expo, 'export', '--platform', 'web', '--output-dir', fresh]
    const { ok, output } = await run(words, { env })
    if (!ok) throw new Error(`The app could not be built:\n${output}`)
    const scripts = mergeSharedScripts(fresh)
    cutFirstScript(fresh)
    compileEarly(scripts)
    rmSync(stamp, { force: true })
    rmSync(folder, { recursive: true, force: true })
    renameSync(fresh, folder)
    writeFileSync(stamp, current)
    return folder
  })
}
