import type { otherLink } from '#/core/cms/operations/training'

/** A page on the web that members who wait for training should know. */
export type OtherLink = ReturnType<typeof otherLink>
