import * as keys from '#/core/cache/keys'
import { cachedDaily, fetchList } from '#/core/cms/cached'
import { byIds, byLegacyId, cms, type Id, readContent } from '#/core/cms/content'
import { all, list, listOf, nullable, recordOf, text, textOrNumber } from '#/core/http/schemas'
import { encoded, type Query } from '#/core/http/url'

/** A public event. Check-ins know it by `searchId`, which only search results carry. */
export const event = recordOf(
  {},
  {
    id: textOrNumber,
    ...all(text, 'searchId', 'slug', 'name', 'startDate', 'endDate', 'locationName', 'zipCode'),
    ...all(text, 'eventTypeCd'),
    image: nullable(recordOf({}, { url: text })),
  },
)

/** Events and points of interest. */
export const places = {
  getEvent: (id: Id) =>
    readContent(event, cms(`${byLegacyId('events', id)}?populate=*`, byLegacyId('events', id))),
  getEvents: (query: Query) => fetchList(listOf(event), cms('events?populate=*', 'events'), query),
  /** By the content service's own ids. */
  getEventsById: (ids: readonly string[]) =>
    fetchList(
      listOf(event),
      cms(
        `events?populate=*&${byIds(ids)}`,
        `events?${ids.map((id) => encoded`id=${id}`).join('&')}`,
      ),
    ),
  getBrennickPoi: cachedDaily(
    list,
    keys.BRENNICK_POI_KEY,
    cms('brennicks?sort=order:asc&populate=image', 'brennicks?_sort=order:asc'),
  ),
}
