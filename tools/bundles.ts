import { readFileSync, rmSync } from 'node:fs'
import { join } from 'node:path'
import { PROGRAMS, ROOT, run } from './processes.ts'

export type PhoneSystem = 'android' | 'ios'

const HERMES_BYTECODE = 'c61fbc03c103191f'

/**
 * Makes the phones' bundles and gives each one's file, checked to be Hermes bytecode. `alone` names
 * a file whose component `App` is built in place of the app.
 */
export async function buildForPhones(
  systems: PhoneSystem[],
  alone = '',
): Promise<Map<PhoneSystem, string>> {
  const folder = join(ROOT, alone ? 'dist/phones-alone' : 'dist/phones')
  rmSync(folder, { recursive: true, force: true })
  const platforms = systems.flatMap((system) => ['--platform', system])
  // As the stores get them: what only debugging needs lies beside the bytecode.
  const words = [PROGRAMS.expo, 'export', ...platforms, '--source-maps', '--output-dir', folder]
  const { ok, output } = await run(words, { env: { CI: '1', LOOK_AT: alone } })
  if (!ok) throw new Error(`The phones' bundles could not be made:\n${output}`)

  const { fileMetadata } = JSON.parse(readFileSync(join(folder, 'metadata.json'), 'utf8'))
  return new Map(
    systems.map((system) => {
      const file = join(folder, fileMetadata[system].bundle)
      if (readFileSync(file).subarray(0, 8).toString('hex') !== HERMES_BYTECODE) {
        throw new Error(`The bundle for ${system} is no Hermes bytecode`)
      }
      return [system, file]
    }),
  )
}
