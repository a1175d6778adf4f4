import { all, optional, recordOf, text, textOrNumber } from '#/core/http/schemas'

/** The graduates of one week. `sort` is all that their QR code holds. */
export const weekGroup = recordOf(
  { sort: text },
  { weekGroup: text, weekGroupYear: textOrNumber, createdAt: text },
)
export type WeekGroup = ReturnType<typeof weekGroup>

/** The orders that an account is linked to. */
export const ordersCheck = optional(
  // The parts of the name stand apart by ", ".
  recordOf({ weekGroupId: text, orderId: textOrNumber }, { graduateName: text }),
)
export type OrdersCheck = NonNullable<ReturnType<typeof ordersCheck>>

export const orderSummary = recordOf(
  {},
  {
    ...all(text, 'name', 'gainBase', 'scheduledEntryDate', 'gainUnit', 'proceedNoLaterThanDate'),
    ...all(textOrNumber, 'squadron', 'currentFlight'),
    ...all(text, 'assignment', 'generalInstructions', 'transportation'),
  },
)
export type OrderSummary = ReturnType<typeof orderSummary>
