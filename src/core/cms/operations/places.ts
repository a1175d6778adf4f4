import * as keys from '#/core/cache/keys'
import { cachedDaily, fetchList } from '#/core/cms/cached'
import { byIds, byLegacyId, cms, type Id, readContent } from '#/core/cms/content'
import {
  all,
  flag,
  listOf,
  nullable,
  number,
  recordOf,
  text,
  textOrNumber,
} from '#/core/http/schemas'
import { encoded, type Query } from '#/core/http/url'

const media = listOf(recordOf({ url: text }, { thumbnailUrl: text }))

const place = {
  ...all(text, 'address1', 'address2', 'zipCode'),
  ...all(number, 'lat', 'lng'),
  /** Longitude, then latitude. */
  loc: recordOf({}, { coordinates: listOf(number) }),
  /** The part of the service that it belongs to: "vd", "vdr" or "grw". */
  component: text,
  image: nullable(recordOf({}, { url: text })),
  pictures: media,
  videos: media,
}

/** A public event. Check-ins store its `searchId`, which only search results have. */
export const event = recordOf(
  {},
  {
    ...place,
    id: textOrNumber,
    ...all(text, 'searchId', 'slug', 'name', 'startDate', 'endDate', 'locationName'),
    ...all(text, 'city', 'state', 'eventTypeCd', 'eventVirtualUrl'),
    eventVirtual: flag,
  },
)

/** A place on the base where basic training happens. */
export const pointOfInterest = recordOf(
  { id: number, name: text },
  { ...place, ...all(text, 'title', 'description') },
)

/** The query for the events with these ids. */
const eventsByIds = ([first = '', ...more]: readonly string[]) =>
  more.length ? byIds([first, ...more]) : encoded`filters[id][$eq]=${first}`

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
        `events?populate=*&${eventsByIds(ids)}`,
        `events?${ids.map((id) => encoded`id=${id}`).join('&')}`,
      ),
    ),
  getBrennickPoi: cachedDaily(
    listOf(pointOfInterest),
    keys.BRENNICK_POI_KEY,
    cms('brennicks?sort=order:asc&populate=image', 'brennicks?_sort=order:asc'),
  ),
}
