import type { TaskLists } from '#/app/taskLists/order'

export const qrCodeTaskLists = {
  // Nothing here is built yet.
} satisfies TaskLists
