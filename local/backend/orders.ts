/*
 * Lets graduates link their account to their orders and read them. A scanned week group is
 * validated first; linking then finds the order by week group and number and stores a link under
 * the account. The summary and the letter both go through linkedOrder, which compares the ids
 * asked for with that link, so linking has to come before either.
 */
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { type Check, fields, filled, text } from '../server/check.ts'
import { get, post } from '../server/endpoint.ts'
import { HttpError } from '../server/HttpError.ts'
import { records } from '../store/records.ts'
import { signedIn, withRole } from './callers.ts'

export interface WeekGroup {
  weekGroup: string
  weekGroupYear: string
  createdAt: string
}

/** A graduate's orders; the sort key is their id. */
export interface Order {
  weekGroupId: string
  social: string
  graduateName: string
  summary: Record<string, string>
}

export const WEEK_GROUPS = 'weekGroups'
export const ORDERS = 'graduateOrders'

/** The orders that an account is linked to. */
const LINK = 'orders'

const social: Check<string> = (value, name) => {
  // The number stays a string, as leading zeros count: `001234567` has nine digits, but as a
  // number it would have seven.
  const digits = text(9)(value, name)
  if (!/^\d{9}$/.test(digits)) throw new HttpError(400, `${name} must have nine digits`)
  return digits
}

function weekGroupOf(id: string) {
  const found = records.get<WeekGroup>(WEEK_GROUPS, id)
  if (!found) throw new HttpError(404, 'This is not the QR code of a week group.')
  return found
}

/** Graduates see their own orders alone. */
function linkedOrder(owner: string, weekGroupId: string, orderId: string) {
  const link = records.get<{ weekGroupId: string; orderId: string }>(owner, LINK)
  // No link, a link to other orders and orders that no longer exist all end in the same 403, so
  // the answer does not tell which ids exist.
  const isOwn = link?.weekGroupId === weekGroupId && link.orderId === orderId
  const order = isOwn ? records.get<Order>(ORDERS, orderId) : null
  if (!order) throw new HttpError(403, 'These orders belong to another graduate')
  return order
}

export const orderEndpoints = [
  get('/wenlo/weekGroups', withRole('role_wenlo_mti'), () => records.list(WEEK_GROUPS, '')),

  get('/wenlo/checkAccountOrders', signedIn, ({ caller }) => {
    const link = records.get(caller.id, LINK)
    if (!link) throw new HttpError(404, 'No connected orders could be found for your account.')
    return link
  }),

  post('/wenlo/validateWeekGroup', signedIn, fields({ weekGroupId: text() }), ({ body }) =>
    weekGroupOf(body.weekGroupId),
  ),

  post(
    '/wenlo/linkAccount',
    signedIn,
    fields({ weekGroupId: filled(), social }),
    ({ caller, body }) => {
      const { sort: weekGroupId } = weekGroupOf(body.weekGroupId)
      // Both must match: the right number with the QR code of another week group finds nothing.
      const order = records
        .list<Order>(ORDERS, '')
        .find((each) => each.weekGroupId === weekGroupId && each.social === body.social)
      if (!order) throw new HttpError(404, 'No orders could be found with this number.')
      const { sort: orderId, graduateName } = order
      // The key is fixed, so an account has one link at most, and linking again replaces it.
      records.put(caller.id, LINK, { weekGroupId, orderId, graduateName })
    },
  ),

  post(
    '/wenlo/orderSummary',
    signedIn,
    fields({ weekGroupId: filled(), orderId: filled() }),
    ({ caller, body }) => linkedOrder(caller.id, body.weekGroupId, body.orderId).summary,
  ),

  get('/wenlo/userOrders/:weekGroupId/:orderId', signedIn, ({ caller, path }) => {
    // Called for its 403 alone, before the file is read. The letter is the same for all orders.
    linkedOrder(caller.id, path.weekGroupId, path.orderId)
    const pdf = readFileSync(join(import.meta.dirname, '../media/letter.pdf'), 'base64')
    return `data:application/pdf;base64,${pdf}`
  }),
]
