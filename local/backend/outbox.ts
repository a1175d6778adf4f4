import { journal } from '../store/journal.ts'

export interface Letter {
  kind: 'email' | 'sms' | 'push'
  to: string
  subject: string
  text: string
  code?: string
}

/** Nothing leaves this machine: the letter is kept, and printed, as it may hold a code. */
export function send(letter: Letter): void {
  journal.add('outbox', { at: new Date().toISOString(), ...letter })
  console.log(`[${letter.kind} to ${letter.to}] ${letter.subject}: ${letter.text}`)
}
