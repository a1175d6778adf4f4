import { join } from 'node:path'
import { run } from '../processes.ts'
import type { Kept } from './native.ts'

const claims = Buffer.from(JSON.stringify({ id: 'user' })).toString('base64url')

export type User = 'signedOut' | 'signedIn'

/** What an earlier run of the app has stored on the device. */
const STORED: Record<User, Kept> = {
  signedOut: { records: {}, secrets: {} },
  signedIn: {
    records: { 'root.auth': '{"state":{}}' },
    secrets: { 'root.002eauth.002erefreshToken': `=.${claims}.` },
  },
}

interface FirstScreen {
  /** Names of what can be pressed. */
  buttons: string[]
  /** Processor time in milliseconds. */
  work: number
  /** How many modules ran until then. */
  modules: number
}

/**
 * Opens the app as an Android phone does, by its script in place of its bytecode, until there is
 * something to press. The native modules are simulated.
 */
export async function openOnPhone(script: string, user: User = 'signedOut'): Promise<FirstScreen> {
  // Phones never compile the code for their processor.
  const asPhones = ['--no-opt', '--no-maglev', '--no-sparkplug', '--no-flush-bytecode']
  const program = join(import.meta.dirname, 'open.ts')
  const words = [program, script, JSON.stringify(STORED[user]), `${script}.${user}`]
  const { ok, output } = await run([...asPhones, '--no-warnings', ...words])
  if (!ok) throw new Error(`The app does not open on an Android phone:\n${output}`)
  return JSON.parse(output)
}
