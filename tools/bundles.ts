import { readFileSync, rmSync } from 'node:fs'
import { join } from 'node:path'
import { PROGRAMS, ROOT, run } from './processes.ts'

type PhoneSystem = 'android' | 'ios'

const HERMES_BYTECODE = 'c61fbc03c103191f'

/** Bundles the app, or the component `App` of the file `alone`, and gives each system's file. */
async function bundle(
  folder: string,
  systems: PhoneSystem[],
  alone: string,
  options: string[],
  env?: Record<string, string>,
) {
  const place = join(ROOT, 'dist', alone ? `${folder}-alone` : folder)
  rmSync(place, { recursive: true, force: true })
  const platforms = systems.flatMap((system) => ['--platform', system])
  const words = [PROGRAMS.expo, 'export', ...platforms, ...options, '--output-dir', place]
  const { ok, output } = await run(words, { env: { CI: '1', LOOK_AT: alone, ...env } })
  if (!ok) throw new Error(`The phones' bundles could not be made:\n${output}`)

  const { fileMetadata } = JSON.parse(readFileSync(join(place, 'metadata.json'), 'utf8'))
  return new Map(systems.map((system) => [system, join(place, fileMetadata[system].bundle)]))
}

/**
 * Makes the phones' bundles and gives each one's file, checked to be Hermes bytecode. `alone` names
 * a file whose component `App` is built in place of the app.
 */
export async function buildForPhones(
  systems: PhoneSystem[],
  alone = '',
): Promise<Map<PhoneSystem, string>> {
  // As the stores get them: what only debugging needs lies beside the bytecode.
  const files = await bundle('phones', systems, alone, ['--source-maps'])
  for (const [system, file] of files) {
    if (readFileSync(file).subarray(0, 8).toString('hex') !== HERMES_BYTECODE) {
      throw new Error(`The bundle for ${system} is no Hermes bytecode`)
    }
  }
  return files
}

/** Makes the Android bundle as a script, which runs where there is no phone. */
export async function buildAndroidScript(alone = ''): Promise<string> {
  const options = ['--no-bytecode', '--no-minify']
  // The line with the debug id is slow in Node, though not on phones.
  const env = { NO_DEBUG_IDS: '1' }
  const files = await bundle('android-script', ['android'], alone, options, env)
  return files.get('android') ?? ''
}
