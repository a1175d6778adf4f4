import { createHash } from 'node:crypto'
import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

/** Where the bundler puts the scripts, in the built folder and in their addresses. */
const PLACE = '/_expo/static/js/web/'

/** The scripts that an import on demand loads are a list of their addresses in the code. */
const LIST = /\["\/_expo\/static\/js\/web\/[^\]]+\]/g

/** Larger scripts stay as they are, in characters. */
const SMALL = 20_000

/**
 * Merges small scripts of the browser's build, and returns the scripts' new folder. The bundler writes
 * one script for each combination of screens that share code: a signed-in start would load two hundred.
 * Those that are needed by the same import first become one.
 */
export function mergeSharedScripts(folder: string): string {
  const names = readdirSync(join(folder, PLACE))
  const scripts = new Map(
    // What the app starts with comes first, as do its imports.
    [...names.filter(isFirst), ...names.filter((name) => !isFirst(name))].map((name) => [
      PLACE + name,
      readFileSync(join(folder, PLACE, name), 'utf8'),
    ]),
  )
  const hash = createHash('sha256').update(names.join()).digest('hex').slice(0, 16)

  const isSmall = (path: string) =>
    path.startsWith(`${PLACE}__shared`) && (scripts.get(path)?.length ?? SMALL) < SMALL
  const mergedInto = new Map<string, string>()
  for (const [list] of [...scripts.values()].flatMap((script) => [...script.matchAll(LIST)])) {
    const paths: string[] = JSON.parse(list)
    const group = paths.filter((path) => isSmall(path) && !mergedInto.has(path))
    if (group.length === 0) continue
    const target = `${PLACE}shared${mergedInto.size}-${hash}.js`
    scripts.set(target, group.map((path) => scripts.get(path)).join('\n'))
    for (const path of group) mergedInto.set(path, target)
  }
  for (const path of mergedInto.keys()) scripts.delete(path)

  // Browsers cache a script by its address, and its lists now depend on the whole build.
  const newPlace = PLACE.replace('web', hash)
  const move = (text: string) => text.replaceAll(PLACE, newPlace)
  const page = join(folder, 'index.html')
  writeFileSync(page, move(readFileSync(page, 'utf8')))
  rmSync(join(folder, PLACE), { recursive: true })
  mkdirSync(join(folder, newPlace))
  for (const [path, script] of scripts) {
    const merged = script.replace(LIST, (list) => {
      const paths: string[] = JSON.parse(list)
      return JSON.stringify([...new Set(paths.map((each) => mergedInto.get(each) ?? each))])
    })
    writeFileSync(join(folder, move(path)), move(merged))
  }
  return join(folder, newPlace)
}

const isFirst = (name: string) => name.startsWith('index-')
