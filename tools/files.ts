import { createHash } from 'node:crypto'
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs'
import { dirname, join } from 'node:path'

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

/** Whether the process that holds this lock has ended without giving it back. */
function isAbandoned(lock: string): boolean {
  try {
    process.kill(Number(readFileSync(lock, 'utf8')), 0)
    return false
  } catch {
    return existsSync(lock)
  }
}

function take(lock: string): boolean {
  try {
    writeFileSync(lock, String(process.pid), { flag: 'wx' })
    return true
  } catch {
    return false
  }
}

/** Does this work while no other process holds the lock, a file that names its holder. */
export async function whileLocked<Result>(lock: string, work: () => Promise<Result>) {
  mkdirSync(dirname(lock), { recursive: true })
  while (!take(lock)) {
    if (isAbandoned(lock)) rmSync(lock, { force: true })
    await new Promise((resolve) => setTimeout(resolve, 100))
  }
  try {
    return await work()
  } finally {
    rmSync(lock, { force: true })
  }
}
