/*
 * Serves the seed collections under two prefixes, the current one and the legacy one. Both read
 * the query in their own syntax and pass it to `find`, which returns a record, a list or a count;
 * they differ in how they dress that result. Avatars, chat files, the latest release and the
 * feature toggles have endpoints of their own.
 */
import { accounts } from '../backend/accounts.ts'
import { anyone, get } from '../server/endpoint.ts'
import { HttpError } from '../server/HttpError.ts'
import { Reply, type Service } from '../server/service.ts'
import { avatarEndpoints } from './avatars.ts'
import { chatFileEndpoints } from './chatFiles.ts'
import { contentOf, currentName, type Entry, listOf, pageSizeOf } from './collections.ts'
import { ask, type Query, readLegacyQuery, readQuery } from './query.ts'

/** Files of the seed are named by their path; the app needs whole addresses. */
export function wrap(result: unknown, origin: string): Reply {
  const text = JSON.stringify(result ?? null)
  // Works on the finished JSON, so it reaches every depth. Only strings that begin with such a
  // path change: "/media/a.jpg" gets the origin, a path in the middle of a text does not.
  const body = text.replace(/"\/(media|site|videos)\//g, `"${origin}/$1/`)
  return new Reply(200, 'application/json; charset=utf-8', body)
}

interface Found {
  /** One record, or a list with its total. */
  entry?: Entry
  entries?: Entry[]
  /**
   * Stands alone for a count, and beside `entries` for a list.
   */
  total?: number
}

/** `name`, `name/count` or `name/id`. Relations are always populated. */
function find(path: string, query: Query): Found {
  // The full path is tried first, so a collection with a slash in its name is not mistaken for a
  // name and an id.
  const content = contentOf(path)
  if (Array.isArray(content)) return ask(content, query)
  if (content) return { entry: content }
  const [, name = '', last = ''] = /^(.+)\/([^/]+)$/.exec(path) ?? []
  if (last === 'count' && contentOf(name)) return { total: ask(listOf(name), query).total }
  const entry = listOf(name).find(({ id }) => String(id) === last)
  if (!entry) throw new HttpError(404, `There is no content ${path}`)
  return { entry }
}

function latestRelease({ query }: { query: URLSearchParams }) {
  const newest = readQuery(new URLSearchParams('sort=date:desc'))
  const [latest] = ask(listOf('release-version-records'), newest).entries
  if (!latest) throw new HttpError(404, 'Nothing was released yet')
  const all = query.get('includeRecruiterFeatures') === 'true'
  // Updates for recruiters are left out unless the query says exactly 'true'.
  const updates = (latest.updates as Entry[]).filter((update) => all || !update.forRecruiters)
  return { ...latest, updates }
}

export const content: Service = {
  prefix: '/content/api',
  wrap,
  endpoints: [
    ...avatarEndpoints,
    ...chatFileEndpoints,
    get('/release-version-records/latest', anyone, latestRelease),

    // The switches of one person: those for certain roles are off for everybody else.
    get('/feature-toggles', anyone, ({ query }) => {
      // An unknown or missing user has no roles, so every switch limited to roles is off.
      const roles: string[] = accounts.get(query.get('userId') ?? '')?.user.roles ?? []
      return listOf('feature-toggles').map(({ name, value, roles: only }) => ({
        name,
        value: Array.isArray(only) && !only.some((role) => roles.includes(role)) ? false : value,
      }))
    }),

    get('/**', anyone, ({ path, query }) => {
      const asked = readQuery(query, pageSizeOf(path.rest))
      const { entry, entries, total = 0 } = find(path.rest, asked)
      if (entry) return { data: entry }
      if (!entries) return total
      // JSON has no infinity, so an uncut list reports its total as page size. With 10 entries and
      // size 4, page 3 starts at 8, which gives pageCount 3 and page 3. An empty list would divide
      // by 0, hence the `|| 1`.
      const pageSize = Number.isFinite(asked.size) ? asked.size : total
      const pageCount = Math.ceil(total / (pageSize || 1))
      const page = Math.floor(asked.from / (pageSize || 1)) + 1
      return { data: entries, meta: { pagination: { page, pageSize, pageCount, total } } }
    }),
  ],
}

/** The same content under its former names; answers are the bare list or record. */
export const legacyContent: Service = {
  prefix: '/content',
  wrap,
  endpoints: [
    get('/releaseversionrecords/latest', anyone, latestRelease),
    get('/**', anyone, ({ path, query }) => {
      // `last` keeps its slash, so it can be joined to the new name: 'question/3' becomes
      // 'questions/3'.
      const [, name = path.rest, last = ''] = /^(.+)(\/(?:count|\d+))$/.exec(path.rest) ?? []
      const current = currentName(name)
      const asked = readLegacyQuery(query, pageSizeOf(current))
      const { entry, entries, total } = find(current + last, asked)
      // With `??` a count of 0 is still answered as 0.
      return entry ?? entries ?? total
    }),
  ],
}
