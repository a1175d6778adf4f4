import type { Slices } from '#/core/store/rootReducer'
import { notification } from '#/messaging/notifications/slice'
import { message } from '#/messaging/slice'

export const messagingSlices = {
  message,
  notification,
} satisfies Partial<Slices>
