/*
 * Builds small HTML pages for addresses of the web site, and a JSON answer for the career search.
 * Handlers take values from the path or query, look up titles or people in the content collections
 * and accounts, and pass plain text to `page`, which puts it into one common layout. The career
 * search goes round that layout and returns JSON through `searchGuardCareers`.
 */
import { accounts } from '../backend/accounts.ts'
import { type Entry, listOf } from '../content/collections.ts'
import { anyone, get } from '../server/endpoint.ts'
import { json, Reply, type Service } from '../server/service.ts'
import { gamePage } from './games.ts'

/**
 * Null and undefined become empty text. The four marks become numeric references, "<" for example
 * "&#60;", so that a value from a query shows as text and does not become markup.
 */
const escape = (text: unknown) =>
  String(text ?? '').replace(/[&<>"]/g, (mark) => `&#${mark.charCodeAt(0)};`)

/**
 * Callers hand over plain text, not HTML: title and paragraphs are escaped here, and markup in
 * them would show literally. The title serves both the browser tab and the heading.
 */
export function page(title: unknown, ...paragraphs: unknown[]): Reply {
  const text = paragraphs.map((each) => `<p>${escape(each)}</p>`).join('\n')
  const body = `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${escape(title)}</title>
<style>
  body { font: 18px/1.5 system-ui, sans-serif; max-width: 36em; margin: 3em auto; padding: 0 1em }
</style>
<h1>${escape(title)}</h1>
${text}
</html>
`
  return new Reply(200, 'text/html; charset=utf-8', body)
}

/**
 * Careers are shared by slug and events by id, so each kind names its collection, the field to
 * look in and the field to show.
 */
const SHARED = new Map<string, [collection: string, key: string, title: string]>([
  ['career', ['vdr-careers-v2', 'slug', 'title']],
  ['event', ['events', 'id', 'name']],
])

/**
 * Ids are compared as text because the path holds text: an entry with the number 7 matches "7".
 * When no entry matches, the result is undefined and the route shows its general title instead.
 */
function sharedTitle(kind: string, id: string): unknown {
  const [collection = '', key = '', title = ''] = SHARED.get(kind) ?? []
  return listOf(collection).find((entry: Entry) => String(entry[key]) === id)?.[title]
}

const APP = 'Vantor accompanies you from the first question to the first day of training.'

/** The guard's own list of jobs with this specialty code, in the form of its site's search. */
function searchGuardCareers(code: string, origin: string): Reply {
  // An empty code finds nothing, and the comparison is exact, including upper and lower case.
  const found = listOf('vdr-careers-v2').filter(({ vdscCode }) => code && vdscCode === code)
  // Without a match the answer is an empty object, with no `item1` at all, rather than an empty
  // list.
  if (found.length === 0) return json(200, {})
  const item1 = found.map(({ slug, title, image }) => ({
    title,
    url: `/careers/${slug}`,
    imageUrl: `${origin}/site/service/${Object(image).small}`,
  }))
  return json(200, { item1 })
}

/** The public web site: one plain page for each address that the app opens or shares. */
export const site: Service = {
  prefix: '/site',
  wrap: (result) => page(result),
  endpoints: [
    get('/privacyPolicy', anyone, () =>
      page(
        'Privacy Policy and Terms',
        'We keep what you tell us to answer your questions and to prepare you for training, and nothing else.',
        'Your recruiter sees your training data once you are connected. Nobody else does.',
        'Delete your account in the settings, and we delete what we know about you.',
        'Be truthful and be kind: these are all the terms there are.',
      ),
    ),
    get('/referral', anyone, ({ query }) =>
      page(
        'Talk to a recruiter',
        query.get('referrerFirstName')
          ? `${query.get('referrerFirstName')} thinks that this could be something for you.`
          : 'Leave your name and we call you back within two days.',
      ),
    ),
    get('/games/:name', anyone, ({ path }) => gamePage(path.name)),
    get('/share/:kind', anyone, () => page('Vantor', APP)),
    get('/share/:kind/:id', anyone, ({ path }) =>
      page(sharedTitle(path.kind, path.id) ?? 'Shared from Vantor', APP),
    ),
    get('/recruiter/:id', anyone, ({ path }) => recruiterPage(path.id)),
    get('/lead/recruiter/:id', anyone, ({ path }) => recruiterPage(path.id)),
    get(
      '/guard/careers/find-your-career/_jcr_content/career-search.results.json',
      anyone,
      ({ query, origin }) => searchGuardCareers(query.get('searchTerm') ?? '', origin),
    ),
    get('/**', anyone, ({ path }) => page(path.rest.split(/[/-]/).join(' '), APP)),
    get('', anyone, () => page('Vantor', APP)),
    get('/', anyone, () => page('Vantor', APP)),
  ],
}

/**
 * Both recruiter routes end here. An unknown id and an account without the recruiter role get the
 * same page, so the answer does not tell them apart.
 */
function recruiterPage(id: string): Reply {
  const user = accounts.get(id)?.user
  if (!user?.roles.includes('recruiter')) return page('Vantor', 'This recruiter has no page.')
  // An empty overview falls back to the general text too, which is why this is `||` and not `??`.
  return page(`${user.rank ?? ''} ${user.firstName} ${user.lastName}`, user.websiteOverview || APP)
}
