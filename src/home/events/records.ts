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
}

/** Records of the content service lack the id that search results carry. */
export const searchIdOf = ({ searchId, id }: EventRecord) => searchId ?? `events_${id}`
