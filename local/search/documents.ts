/*
 * Turns the content collections into one flat list of searchable documents, once, when the module
 * loads. Each entry gets an id, its type, its searchable text in `priority1` and, where it has
 * coordinates, a location. The types are then dealt out in turn, and this order is what a stable
 * sort keeps among equal scores.
 */
import { contentOf, type Entry, listOf } from '../content/collections.ts'

export interface Document {
  _id: string
  _source: Entry & { vna_type: string; priority1: string }
}

/**
 * Collects entries nested in a list of their parents, such as questions in their categories.
 * Parents without such a list contribute nothing.
 */
const inside = (name: string, list: string) =>
  listOf(name).flatMap((entry) => (Array.isArray(entry[list]) ? (entry[list] as Entry[]) : []))

/**
 * Taken once at load, so which events count as over does not change while the program runs.
 */
const now = Date.now()
/**
 * An event without a readable end date counts as not over, since a comparison with NaN is false.
 */
const isPast = ({ endDate }: Entry) => Date.parse(String(endDate)) < now

/** The next one first, and those that are over last. */
const byDate = (a: Entry, b: Entry) =>
  Number(isPast(a)) - Number(isPast(b)) ||
  Date.parse(String(a.startDate)) - Date.parse(String(b.startDate))

/** What can be found, by type: where it comes from and which fields hold its searchable text. */
const SOURCES: Record<string, [entries: Entry[], ...fields: string[]]> = {
  vdrcareersv2: [listOf('vdr-careers-v2'), 'title', 'vdscCode', 'subCategories'],
  vnlinks: [inside('vn-link-categories', 'vnLinks'), 'title', 'description'],
  channels: [listOf('channels'), 'name'],
  events: [listOf('events').toSorted(byDate), 'name', 'locationName', 'city'],
  faqs: [inside('faq-categories', 'faqs'), 'question'],
  flightsv2: [listOf('flights-v2'), 'folderName', 'description'],
  game: [listOf('games'), 'title', 'description'],
  brennick: [listOf('brennicks'), 'name', 'title', 'description'],
  newsitems: [listOf('news-items'), 'title', 'contentSnippet'],
  otsmodules: [listOf('ots-phases'), 'title'],
  packinglists: [listOf('packing-lists'), 'title', 'description'],
  religiousservices: [inside('religious-service-categories', 'religiousServices'), 'name'],
  religiousserviceinfo: [[contentOf('religious-service-info') ?? []].flat(), 'title', 'name'],
  videos: [inside('channels', 'videos'), 'name'],
}

/**
 * The entry is spread first so that the fields set here win over its own. A list such as
 * `subCategories` is flattened into the text, and entries without an id are numbered from 1 within
 * their type.
 */
const byType = Object.entries(SOURCES).map(([type, [entries, ...fields]]) =>
  entries.map((entry, at) => ({
    _id: `${type}_${entry.id ?? at + 1}`,
    _source: {
      ...entry,
      vna_type: type,
      priority1: fields.flatMap((field) => entry[field] ?? []).join(' '),
      location: entry.lat === undefined ? undefined : { lat: entry.lat, lon: entry.lng },
    },
  })),
)

/**
 * The longest type sets the number of rounds. Types that have run out add nothing: with A1, A2 and
 * B1 the order is A1, B1, A2.
 */
const longest = Math.max(...byType.map(({ length }) => length))

/** One of each type in turn, so that documents that fit equally well come mixed. */
export const documents: Document[] = Array.from({ length: longest }, (_, at) =>
  byType.flatMap((of) => of[at] ?? []),
).flat()
