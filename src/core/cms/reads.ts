/*
 * Builds an address, or a pair for the new and the legacy service, and hands it to `readContent`
 * with a parser for the answer. Most answers are checked only as a record or a list, so callers
 * can't count on the fields inside; flights are checked field by field.
 */
import { cms, newCms, readContent } from '#/core/cms/content'
import { formatDate, getDate, subtractFromDate } from '#/core/dates/dates'
import {
  all,
  count,
  flag,
  list,
  listOf,
  optional,
  record,
  recordOf,
  text,
} from '#/core/http/schemas'
import { encoded, type Query } from '#/core/http/url'

type Id = string | number

/** The number of the record that an id from a search stands for: 123 for "flightsV2_123". */
const digits = (id: Id) => String(id).replace(/\D+(V2)*\D+/gi, '')

/**
 * Cuts a search id down to its number: "channels_12" in `channels` gives `channels/12?populate=*`,
 * and a plain 12 gives the same.
 */
const byId = (collection: string, id: Id) => `${collection}${encoded`/${digits(id)}`}?populate=*`
/**
 * Keeps the id whole, unlike `byId`. Events and fitness routines use it for the new service as
 * well, so an id from a search isn't shortened there.
 */
const byLegacyId = (collection: string, id: Id) => collection + encoded`/${id}`

/**
 * Flights updated at the same time are ordered by name, descending. Those beyond the first 1000
 * are left out. It has no leading `?` or `&`; the caller adds the one that fits.
 */
const newestFlights = 'sort[0]=lastUpdated:desc&sort[1]=name:desc&pagination[pageSize]=1000'

/** The device keeps flights, so that nothing in them may be of another kind. */
const flight = recordOf({
  ...all(text, 'name', 'description', 'lastUpdated', 'folderName'),
  id: count,
  squadron: recordOf({ name: text }),
  fromRqdApi: flag,
})
const flights = listOf(flight)

/** What is fetched each time. */
export const reads = {
  getBeginnerWorkoutPdf: () =>
    readContent(
      optional(record),
      cms('beginner-fitness-plan-pdf?populate=*', 'beginner-fitness-plan-pdf'),
    ),
  getBMTWeeks: () =>
    readContent(list, cms('bmt-weeks?sort=order:asc&populate=deep', 'bmtweeks?_sort=order:asc')),
  getChannel: (id: Id) =>
    readContent(record, cms(byId('channels', id), byLegacyId('channels', id))),
  getEvent: (id: Id) =>
    readContent(record, cms(`${byLegacyId('events', id)}?populate=*`, byLegacyId('events', id))),
  getFAQCategory: (id: Id) =>
    readContent(record, cms(byId('faq-categories', id), byLegacyId('faqcategories', id))),
  getFitnessPrograms: () =>
    readContent(
      list,
      cms(
        'fitness-programs?populate=routines&populate[1]=routines.exercises&populate[2]=image&populate[3]=pdf',
        'fitnessPrograms',
      ),
    ),
  getFitnessRoutine: (id: Id) =>
    readContent(
      record,
      cms(
        `${byLegacyId('fitness-routines', id)}?populate[0]=exercises&populate[1]=exercises.exerciseType`,
        byLegacyId('fitnessRoutines', id),
      ),
    ),
  getIftRequirements: () => readContent(list, cms('ifts', 'initialFitnessTests')),
  // `populate` comes after the caller's query and so replaces one given there: the links are part
  // of the answer whatever else is asked.
  getLinkCategories: (query?: Query) =>
    readContent(list, cms('vn-link-categories', 'vnlinkcategories'), {
      ...query,
      populate: 'vnLinks',
    }),
  getRecommendations: (query: Query) =>
    readContent(list, cms('recommendations', 'recommendations'), query),

  // These exist in the new generation alone.
  getAllCareers: () =>
    readContent(list, newCms('vdr-careers-v2?populate=*&pagination[pageSize]=500')),
  // The slug is a filter and not a part of the path, so the answer is a list, which is empty when
  // no career has that slug.
  getCareerBySlug: (slug: string) =>
    readContent(list, newCms(encoded`vdr-careers-v2?populate=*&filters[slug][$eq]=${slug}`)),
  getCareerCategories: () => readContent(list, newCms('career-categories')),
  // Matches the code anywhere in `vdsc`: "12" finds "3124" too.
  getCareerQualifications: (code: string) =>
    readContent(
      list,
      newCms(encoded`vdsc-qualifications?populate=*&filters[vdsc][$contains]=${code}`),
    ),
  searchCareers: (query?: Query) =>
    readContent(list, newCms('vdr-careers-v2'), { ...query, populate: '*' }),
  getChatPolicies: () => readContent(list, newCms('chat-policies?sort=version:desc')),
  getFlight: (id: Id) => readContent(flight, newCms(byId('flights-v2', id))),
  /** The flight of exactly that name that was updated last. */
  getFlightByCode: ({ name }: { name: string }) =>
    readContent(
      flights,
      newCms(
        encoded`flights-v2?sort=lastUpdated:desc&pagination[pageSize]=1&filters[name][$eq]=${name}`,
      ),
    ),
  getCurrentFlights: () => {
    // Six weeks are 42 days: a flight updated 43 days ago is left out, while `$gte` lets the first
    // day itself in. The format has only digits and hyphens, so it can stand in the address
    // without `encoded`.
    const since = formatDate(subtractFromDate(getDate(), 6, 'weeks'), 'yyyy-MM-dd')
    return readContent(
      flights,
      newCms(`flights-v2?filters[lastUpdated][$gte]=${since}&${newestFlights}`),
    )
  },
  // The address has no filter: it asks for up to 1000 flights of whatever age, the latest update
  // first.
  getFlightsWithRecentlyUpdatedPhotos: () =>
    readContent(flights, newCms(`flights-v2?${newestFlights}`)),
  /** Takes a query that is written out already. */
  getHttpFlights: (query: string) => readContent(flights, newCms(`flights-v2?${query}`)),
  getNotices: (query: Query) => readContent(list, newCms('notices'), query),
  getPackingListPdf: () => readContent(optional(record), newCms('packing-list-pdf?populate=*')),
  getVersionChecks: () => readContent(optional(list), newCms('minimum-versions?sort=createdAt')),
  getRouteVersions: () => readContent(optional(list), newCms('route-versions')),
}
