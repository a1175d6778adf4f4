import { type Check, text } from '../server/check.ts'
import { Refusal } from '../server/refusal.ts'

export const email: Check<string> = (value, name) => {
  const address = text()(value, name)
  if (!/^[\w.%+-]+@[a-z0-9.-]+\.[a-z]{2,}$/i.test(address.trim())) {
    throw new Refusal(400, `${name} must be an email address`)
  }
  return address
}
