import { join } from 'node:path'
import { run } from '../processes.ts'
import type { Kept } from './native.ts'

const claims = Buffer.from(JSON.stringify({ id: 'somebody' })).toString('base64url')

/** Who is signed in. */
export type User = 'nobody' | 'somebody'

/** What the app finds of its last start. */
const KEPT: Record<User, Kept> = {
  nobody: { records: {}, secrets: {} },
  somebody: {
    records: { 'root.auth': '{"state":{}}' },
    secrets: { 'root.002eauth.002erefreshToken': `=.${claims}.` },
  },
}

export interface FirstScreen {
  /** Names of what can be pressed. */
  buttons: string[]
  /** Processor time in milliseconds. */
  work: number
}

/**
 * Opens the app as an Android phone does, by its script in place of its bytecode, until there is
 * something to press. No phone is needed for that: what the script asks of one is played.
 */
export async function openOnPhone(script: string, user: User = 'nobody'): Promise<FirstScreen> {
  // Phones never compile the code for their processor.
  const asPhones = ['--no-opt', '--no-maglev', '--no-sparkplug', '--no-flush-bytecode']
  const program = join(import.meta.dirname, 'open.ts')
  const words = [program, script, JSON.stringify(KEPT[user]), `${script}.${user}`]
  const { ok, output } = await run([...asPhones, '--no-warnings', ...words])
  if (!ok) throw new Error(`The app does not open on an Android phone:\n${output}`)
  return JSON.parse(output)
}
