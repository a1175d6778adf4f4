/*
 * Scores one document against a query written as nested clauses. `score` takes the name of a
 * clause, finds its test in `CLAUSES` and hands over the value; `bool` calls `score` again for the
 * clauses inside it, so queries can nest. Zero means no match, and any positive number is a match.
 * Only `match` weighs words by rarity, with counts that are gathered once per field and then kept.
 */
import { fields, list, number, text, unchecked } from '../server/check.ts'
import { HttpError } from '../server/HttpError.ts'
import { type Document, documents } from './documents.ts'

type Source = Document['_source']
/** How well a document fits: 0 not at all. */
type Score = (value: unknown, source: Source) => number

/** How many documents hold each word, by field. */
const counts = new Map<string, Map<string, number>>()

/**
 * The first question about a field walks through all documents, later ones use the kept map. The
 * set makes a document count once for a word, however often the word occurs in it.
 */
function countsIn(field: string): Map<string, number> {
  let held = counts.get(field)
  if (!held) {
    held = new Map()
    for (const { _source } of documents)
      for (const word of new Set(words(_source[field]))) held.set(word, (held.get(word) ?? 0) + 1)
    counts.set(field, held)
  }
  return held
}

/**
 * Splits at everything that is neither letter nor digit: "Full-Body 2" gives "full", "body" and
 * "2". Null, undefined and text without words give an empty list.
 */
const words = (value: unknown): string[] =>
  String(value ?? '')
    .toLowerCase()
    .match(/[\p{L}\p{N}]+/gu) ?? []

/**
 * Only the first field of a clause is read; further ones are ignored. A value without fields ends
 * the request with status 400.
 */
const only = (value: unknown): [field: string, wanted: unknown] => {
  const [first] = Object.entries(Object(value))
  if (!first) throw new HttpError(400, 'A clause names no field')
  return first
}

/**
 * A clause may hold one value or a list. Undefined becomes an empty list, so an absent `must` or
 * `filter` demands nothing.
 */
const listed = (value: unknown): unknown[] =>
  value === undefined ? [] : Array.isArray(value) ? value : [value]

const queryString = fields({ query: text(1000), fields: list(text()) })
const circle = fields({ distance: text(), location: fields({ lat: number(), lon: number() }) })
const conditions = fields({ must: unchecked, filter: unchecked })

const CLAUSES: Record<string, Score> = {
  match: (value, source) => {
    const [field, wanted] = only(value)
    const held = words(source[field])
    // With 100 documents, a word held by one adds log(101), about 4.6, and a word held by 50 adds
    // log(3), about 1.1.
    const count = countsIn(field)
    // A rare word says more than a common one: "412" more than "flight".
    return words(wanted)
      .filter((word) => held.includes(word))
      .reduce((sum, word) => sum + Math.log(1 + documents.length / (count.get(word) ?? 1)), 0)
  },

  query_string: (value, source) => {
    const { query, fields } = queryString(value, 'query_string')
    // Escaped pairs are taken out before the test, so "\(" passes while a bare "(" is refused.
    if (/[/(){}[\]":^~!]/.test(query.replace(/\\./g, ''))) {
      throw new HttpError(400, 'The query has reserved characters that are not escaped')
    }
    const held = fields.flatMap((field) => words(source[field]))
    const starts = words(query)
    // Every word of the query must begin some word in any of the fields: "fli 41" fits a name
    // "Flight" with a description "412". The words may come from different fields.
    return starts.every((start) => held.some((word) => word.startsWith(start))) ? 1 : 0
  },

  terms: (value, source) => {
    const [field, wanted] = only(value)
    // The comparison is strict: the text "3" does not match the number 3.
    return listed(wanted).includes(source[field]) ? 1 : 0
  },

  wildcard: (value, source) => {
    const [field, wanted] = only(value)
    // The wanted pattern comes either directly or as `{ value }`. Splitting at the stars first
    // lets the other special signs be escaped while each star becomes ".*": "fli*" turns into
    // "^fli.*$", which must fit the whole value.
    const parts = String(Object(wanted).value ?? wanted).split('*')
    const pattern = parts.map((part) => part.replace(/[.+?^${}()|[\]\\]/g, '\\$&')).join('.*')
    return new RegExp(`^${pattern}$`, 'is').test(String(source[field] ?? '')) ? 1 : 0
  },

  range: (value, source) => {
    const [field, limits] = only(value)
    // A document without the asked field is measured by its `startDate`. A date that cannot be
    // read gives NaN, which fails each comparison below.
    const time = Date.parse(String(source[field] ?? source.startDate))
    return Object.entries(Object(limits)).every(([limit, text]) => {
      const difference = time - moment(String(text))
      if (limit.startsWith('g')) return limit === 'gt' ? difference > 0 : difference >= 0
      return limit === 'lt' ? difference < 0 : difference <= 0
    })
      ? 1
      : 0
  },

  geo_distance: (value, source) => {
    const { distance, location } = circle(value, 'geo_distance')
    const here = source.location as Point | undefined
    // The leading number of `distance` is taken as metres, as in "5000m". Documents without a
    // location never match.
    return here && metres(here, location) <= Number.parseFloat(distance) ? 1 : 0
  },

  bool: (value, source) => {
    const { must, filter } = conditions(value, 'bool')
    const scores = listed(must).map((clause) => score(clause, source))
    const passes = listed(filter).every((clause) => score(clause, source) > 0)
    // Filters only admit or exclude; they add nothing to the score. The 1 keeps a query with
    // filters alone above zero, and must clauses scoring 2 and 1.5 give 4.5.
    return passes && scores.every((each) => each > 0) ? 1 + scores.reduce((a, b) => a + b, 0) : 0
  },
}

export function score(clause: unknown, source: Source): number {
  const [name, value] = only(clause)
  // Looking at own properties only keeps inherited names such as "constructor" from passing as
  // clauses.
  const test = Object.hasOwn(CLAUSES, name) ? CLAUSES[name] : undefined
  if (!test) throw new HttpError(400, `There is no clause ${name}`)
  return test(value, source)
}

const DAY = 24 * 60 * 60_000

/** A date, or "now-1d/d": so many days ago, cut back to the start of that day. */
function moment(text: string): number {
  const [, days, cut] = /^now(?:-(\d+)d)?(\/d)?$/.exec(text) ?? []
  if (!text.startsWith('now')) return Date.parse(text)
  const time = Date.now() - Number(days ?? 0) * DAY
  // The remainder is the time since midnight UTC. At 15:00 UTC, "now-1d/d" goes back 24 hours and
  // then 15 more, to the start of yesterday.
  return cut ? time - (time % DAY) : time
}

interface Point {
  lat: number
  lon: number
}

/**
 * The haversine formula on a sphere with a radius of 6,371,000 metres. The differences are halved
 * above because it needs the sines of half angles. One degree of latitude comes to about 111
 * kilometres.
 */
function metres(a: Point, b: Point): number {
  const radians = (degrees: number) => (degrees * Math.PI) / 180
  const [dLat, dLon] = [radians(b.lat - a.lat) / 2, radians(b.lon - a.lon) / 2]
  const across = Math.cos(radians(a.lat)) * Math.cos(radians(b.lat)) * Math.sin(dLon) ** 2
  return 2 * 6_371_000 * Math.asin(Math.sqrt(Math.sin(dLat) ** 2 + across))
}
