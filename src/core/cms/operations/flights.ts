import * as keys from '#/core/cache/keys'
import { cachedDaily } from '#/core/cms/cached'
import { byId, cms, type Id, newCms, readContent } from '#/core/cms/content'
import { formatDate, getDate, subtractFromDate } from '#/core/dates/dates'
import { all, flag, listOf, nullable, number, recordOf, text, unchecked } from '#/core/http/schemas'
import { encoded } from '#/core/http/url'

const rendition = nullable(recordOf({}, { url: text }))

/** A picture in the sizes that the service made of it. */
export const media = recordOf(
  {},
  {
    url: text,
    formats: nullable(recordOf({}, all(rendition, 'thumbnail', 'small', 'medium', 'large'))),
  },
)

export const bmtPhoto = recordOf({ id: number }, { week: number, image: nullable(media) })

/** Trainees who go through basic training together. */
export const flight = recordOf(
  { id: number },
  {
    /** Its public number, three digits. */
    name: text,
    description: text,
    year: unchecked,
    squadron: recordOf({}, { name: text }),
    /** Whether the outside photo service holds its photos. */
    fromRqdApi: flag,
    /** When its photos last were. */
    lastUpdated: text,
    /** Its folder at the photo service. */
    folderName: text,
  },
)
const listOfFlights = listOf(flight)

const event = recordOf({ id: number, title: text }, { order: number })

const lesson = {
  description: text,
  /** The cover of its video. */
  videoPlaceholder: nullable(media),
  /** Ends in its id at the video service. */
  videoUrl: nullable(text),
}

/** A week of basic training; the first one introduces them. */
export const bmtWeek = recordOf(
  { ...all(number, 'id', 'order'), title: text },
  {
    ...lesson,
    photos: listOf(bmtPhoto),
    bmtEvents: listOf(event),
    /** The legacy service's name for them. */
    bmtevents: listOf(event),
  },
)

/** A module of officer training. */
export const otsModule = recordOf(
  { ...all(number, 'id', 'order'), title: text },
  { ...lesson, otsEvents: listOf(event) },
)

const newestFlights = 'sort[0]=lastUpdated:desc&sort[1]=name:desc&pagination[pageSize]=1000'

export const flights = {
  getBMTWeeks: () =>
    readContent(
      listOf(bmtWeek),
      cms('bmt-weeks?sort=order:asc&populate=deep', 'bmtweeks?_sort=order:asc'),
    ),

  // These exist in the new generation alone.
  getFlight: (id: Id) => readContent(flight, newCms(byId('flights-v2', id))),
  /** The flight of exactly that name that was updated last. */
  getFlightByCode: ({ name }: { name: string }) =>
    readContent(
      listOfFlights,
      newCms(
        encoded`flights-v2?sort=lastUpdated:desc&pagination[pageSize]=1&filters[name][$eq]=${name}`,
      ),
    ),
  getCurrentFlights: () => {
    const since = formatDate(subtractFromDate(getDate(), 6, 'weeks'), 'yyyy-MM-dd')
    return readContent(
      listOfFlights,
      newCms(`flights-v2?filters[lastUpdated][$gte]=${since}&${newestFlights}`),
    )
  },
  getFlightsWithRecentlyUpdatedPhotos: () =>
    readContent(listOfFlights, newCms(`flights-v2?${newestFlights}`)),
  /** Takes a query that is written out already. */
  getHttpFlights: (query: string) => readContent(listOfFlights, newCms(`flights-v2?${query}`)),
  getOTSModules: cachedDaily(
    listOf(otsModule),
    keys.OTS_MODULES_KEY,
    newCms('ots-phases?sort=order&populate[0]=otsEvents&populate[1]=videoPlaceholder'),
  ),
}
