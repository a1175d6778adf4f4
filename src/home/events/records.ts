import type { event } from '#/core/cms/operations/places'

export type EventRecord = ReturnType<typeof event>

/** Records of the content service lack the id that search results carry. */
export const searchIdOf = ({ searchId, id }: EventRecord) => searchId ?? `events_${id}`

/** "15" for "events_15". */
export const contentIdOf = (searchId: string) => searchId.replace(/^events_/, '')
