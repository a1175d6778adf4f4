/** A public event, as the search or the content service gives it. */
export interface EventRecord {
  /** The content service's id. */
  id?: number | string
  /** The search service's, by which check-ins know the event. */
  searchId?: string
  slug?: string
  name?: string
  startDate?: string
  endDate?: string
  locationName?: string
  zipCode?: string
  image?: { url?: string } | null
  /** What kind of event it is. */
  eventTypeCd?: string
}

/** Records of the content service lack the id that search results carry. */
export const searchIdOf = ({ searchId, id }: EventRecord) => searchId ?? `events_${id}`

/** "15" for "events_15". */
export const contentIdOf = (searchId: string) => searchId.replace(/^events_/, '')

declare module '#/core/cms/answers' {
  interface CmsAnswers {
    getEventsById: EventRecord[]
  }
}
