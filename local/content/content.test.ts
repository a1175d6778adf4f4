/** @jest-environment node */
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { TestServices } from '../testServices'
import { ask, readLegacyQuery, readQuery } from './query'

/**
 * One running set of services is shared by all tests here, so what one test stores is still there
 * for the next.
 */
const services = new TestServices()
beforeAll(() => services.start())
afterAll(() => services.stop())

/**
 * Small enough to work out each case by hand: entry 2 alone is hidden, entry 3 alone is in
 * category 5, and entry 4 has two fields.
 */
const entries = [
  { id: 1, category: { id: 4 }, fields: ['Medicine'], isShown: true, date: '2026-01-05' },
  { id: 2, category: { id: 4 }, fields: ['Logistics'], isShown: false, date: '2026-02-05' },
  { id: 3, category: { id: 5 }, fields: ['Medicine'], isShown: true, date: '2026-03-05' },
  { id: 4, category: { id: 4 }, fields: ['Medicine', 'Law'], isShown: true, date: '2026-04-05' },
]

// The ids are expected in order. In the first case descending ids are 4, 3, 2, 1, so page 2 of
// size 3 holds only 1. The second mixes encoded and plain keys, which must join into one `in`
// filter; without a sort the entries keep their own order.
test.each([
  ['sort=id:desc&pagination[page]=2&pagination[pageSize]=3', readQuery, [1]],
  ['filters%5Bid%5D%5B%24in%5D%5B0%5D=3&filters[id][$in][1]=1', readQuery, [1, 3]],
  ['filters[category][id][$eq]=4&filters[fields][$contains]=Medicine', readQuery, [1, 4]],
  ['filters[isShown][$eq]=true&sort=date:desc', readQuery, [4, 3, 1]],
  ['filters[date][$gte]=2026-02-05&filters[date][$lt]=2026-04-05', readQuery, [2, 3]],
  ['_sort=id:desc&_start=1&_limit=2', readLegacyQuery, [3, 2]],
  ['isShown=true', readLegacyQuery, [1, 3, 4]],
])('%s', (text, read, expected) => {
  const found = ask(entries, read(new URLSearchParams(text)))
  expect(found.entries.map(({ id }) => id)).toEqual(expected)
})

test('lists come with their number of pages, records and counts without', async () => {
  const get = async (path: string) => (await services.call('GET', `/content${path}`)).body
  const events = (await get('/api/events/count')) as number
  // More than one page of 4 is needed for the list below to be cut: 5 events would make 2 pages.
  expect(events).toBeGreaterThan(4)
  expect(await get('/api/events?pagination[pageSize]=4')).toMatchObject({
    meta: { pagination: { page: 1, pageCount: Math.ceil(events / 4), total: events } },
  })
  expect(await get('/api/events/3?populate=*')).toMatchObject({ data: { slug: 'open-day' } })
  // The former path answers the bare record, without the `data` around it.
  expect(await get('/events/3')).toMatchObject({ slug: 'open-day' })
})

test('a list without a page size is cut where the real service cuts it', async () => {
  const get = async (path: string) => (await services.call('GET', `/content${path}`)).body
  // The query names no size, so 25 has to come from the collection's own page size.
  expect(await get('/api/notices')).toMatchObject({ meta: { pagination: { pageSize: 25 } } })
  expect((await services.call('GET', '/content/api/unknown')).status).toBe(404)
})

test.each([
  ['what has the rare word', { match: { priority1: 'flight 427' } }, ['flightsv2_11']],
  ['a place by its name', { match: { priority1: 'parade ground' } }, ['brennick_3']],
  ['the next events', { match: { vna_type: 'events' } }, ['events_14', 'events_21', 'events_9']],
])('the search finds %s first', async (_, query, expected) => {
  // Asking for just as many hits as expected checks the top of the ranking and leaves the rest
  // open.
  const { body } = await services.call<{ hits: { hits: { _id: string }[] } }>(
    'POST',
    '/search/vantor/_search',
    { body: { query, size: expected.length } },
  )
  expect(body.hits.hits.map(({ _id }) => _id)).toEqual(expected)
})

test('the guard site finds jobs by their specialty code', async () => {
  const path = '/site/guard/careers/find-your-career/_jcr_content/career-search.results.json'
  const search = async (code: string) =>
    (await services.call('GET', `${path}?searchTerm=${code}`)).body
  expect(await search('14C')).toMatchObject({ item1: [{ url: '/careers/air-traffic-control' }] })
  // No match gives an empty object, not an `item1` with an empty list.
  expect(await search('none')).toEqual({})
})

test('a picture is kept for its owner, and a page that calls itself one is refused', async () => {
  const { token } = await services.signIn('recruiter')
  // Builds the multipart body by hand. Every upload claims to be image/jpeg, so a refusal can only
  // come from the bytes themselves.
  const upload = (id: string, bytes: Buffer) => {
    const part = (head: string) => `--b\r\nContent-Disposition: form-data; ${head}\r\n\r\n`
    const body = Buffer.concat([
      Buffer.from(part('name="file"; filename="image_file.jpg"\r\nContent-Type: image/jpeg')),
      bytes,
      Buffer.from(`\r\n${part('name="token"')}${token}\r\n--b--\r\n`),
    ])
    // Must name the same boundary as the '--b' lines in the body.
    const headers = { 'Content-Type': 'multipart/form-data; boundary=b' }
    const path = `/content/api/user-avatar/${id}`
    return services.call<{ avatar: string }>('POST', `${path}/upload`, { body, headers })
  }
  const photo = readFileSync(join(__dirname, '../media/gate-small.jpg'))
  // The picture is good but the token belongs to another user, so this tests the guard alone.
  expect((await upload('user-dep', photo)).status).toBe(403)
  expect((await upload('user-recruiter', Buffer.from('<script>'))).status).toBe(415)
  const { avatar } = (await upload('user-recruiter', photo)).body
  // The ending is .jpeg although the file was sent as .jpg, because it is taken from the detected
  // type.
  expect(avatar).toMatch(/^user-recruiter\/\w+\.jpeg$/)
  // `avatar` already holds the user id and the file name, the two segments that the route expects.
  expect((await services.call('GET', `/content/api/user-avatar/${avatar}`)).status).toBe(200)
})
