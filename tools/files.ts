import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs'
import { join } from 'node:path'

/** Every file below this one, in a stable order, as a path from the folder `root`. */
function* filesBelow(root: string, path: string): Generator<string> {
  const place = join(root, path)
  if (!existsSync(place)) return
  if (!statSync(place).isDirectory()) {
    yield path
    return
  }
  for (const name of readdirSync(place).sort()) yield* filesBelow(root, join(path, name))
}

/** One text that changes when any of these files does, or any of the other texts. */
export function fingerprint(root: string, paths: string[], ...texts: string[]): string {
  const hash = createHash('sha256')
  for (const path of paths) {
    for (const file of filesBelow(root, path)) {
      hash
        .update(file)
        .update('\0')
        .update(readFileSync(join(root, file)))
    }
  }
  for (const text of texts) hash.update('\0').update(text)
  return hash.digest('hex')
}
