import type { SearchQuery } from '#/core/api/dslQuery'
import { EVENT_TYPES, type HomeFilters, VNA_TYPES, type VnaType } from '#/home/search/records'

type QueryPart = Omit<SearchQuery, 'from' | 'size'>

/** "412", "flight 412": flights go by their three digits. */
const matchesFlightSearch = (keyword: string) => /\d{3}/.test(keyword)

/** Every word of the keyword begins a word of the text. */
const startsOfWords = (keyword: string) => ({
  query_string: {
    query: keyword
      .split(' ')
      .map((word) => `${escapeQuery(word)}*`)
      .join(' '),
    default_operator: 'and',
    fields: ['priority1'],
  },
})

/** Angle brackets can't be escaped in the service's query language. */
const escapeQuery = (word: string) =>
  word.replace(/[<>]/g, '').replace(/[-+=&|!(){}[\]^"~*?:\\/]/g, '\\$&')

/** The query for every type but events. */
export function allSearchQuery({ search = '' }: HomeFilters, type: VnaType): QueryPart {
  const isForAll = type === VNA_TYPES.ALL
  if (isForAll && matchesFlightSearch(search)) return { query: { match: { priority1: search } } }

  const must: object[] = search ? [startsOfWords(search)] : []
  if (!isForAll) must.push({ match: { vna_type: type } })
  const filter = isForAll ? [{ terms: { vna_type: Object.values(VNA_TYPES) } }] : []
  const query = { bool: { must, filter } }
  return type === VNA_TYPES.NEWS ? { query, sort: [{ publicationDate: 'desc' }] } : { query }
}

/** A distance from a place, in metres. */
export interface SearchArea {
  lat: number
  lng: number
  radius: number
}

const clausesOfEventType = {
  [EVENT_TYPES.ALL]: [{ match: { vna_type: VNA_TYPES.EVENT } }],
}

/** The query for events that have not ended before yesterday. */
export function eventSearchQuery(
  { search = '', eventType = EVENT_TYPES.ALL }: HomeFilters,
  area?: SearchArea,
): QueryPart {
  const must: object[] = [...clausesOfEventType[eventType]]
  const keyword = search.trim().toLowerCase().replaceAll(' ', '*')
  if (keyword) must.push({ wildcard: { priority1: { value: `*${keyword}*` } } })

  const filter: object[] = [{ range: { endDate: { gt: 'now-1d/d' } } }]
  if (area?.lat && area.lng && area.radius) {
    const { lat, lng: lon, radius } = area
    filter.push({ geo_distance: { distance: `${radius}m`, location: { lat, lon } } })
  }
  return { query: { bool: { must, filter } } }
}
