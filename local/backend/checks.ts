/*
 * Refuses with 400 a text that, blanks around it aside, lacks the shape of an address.
 */
import { type Check, text } from '../server/check.ts'
import { HttpError } from '../server/HttpError.ts'

export const email: Check<string> = (value, name) => {
  const address = text()(value, name)
  if (!/^[\w.%+-]+@[a-z0-9.-]+\.[a-z]{2,}$/i.test(address.trim())) {
    throw new HttpError(400, `${name} must be an email address`)
  }
  return address
}
