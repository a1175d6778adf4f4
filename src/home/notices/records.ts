import type { notice } from '#/core/cms/operations/home'

/** A short announcement that is shown for a time. */
export type Notice = ReturnType<typeof notice>
