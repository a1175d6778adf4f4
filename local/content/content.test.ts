/** @jest-environment node */
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { TestServices } from '../testServices'

const services = new TestServices()
beforeAll(() => services.start())
afterAll(() => services.stop())

const ids = (body: unknown) => {
  const list: { id: number }[] = Object(body).data ?? body
  return list.map(({ id }) => id)
}

test.each([
  ['/api/events?sort=id:desc&pagination[page]=2&pagination[pageSize]=4', [2, 1]],
  ['/api/events?filters%5Bid%5D%5B%24in%5D%5B0%5D=3&filters[id][$in][1]=5', [3, 5]],
  [
    '/api/vdr-careers-v2?filters[careerCategory][id][$eq]=4&filters[subCategories][$contains]=Medicine',
    [8, 9],
  ],
  ['/api/achievements?filters[audienceRecruiter][$eq]=true', [1, 2, 3, 7]],
  [
    `/api/flights-v2?filters[lastUpdated][$gte]=${new Date(Date.now() - 42 * 864e5).toISOString().slice(0, 10)}`,
    [3, 2],
  ],
  ['/events?_sort=id:desc&_start=1&_limit=2', [5, 4]],
  ['/achievements?audienceRecruiter=true', [1, 2, 3, 7]],
  ['/packinglist', [1, 2, 3]],
])('%s', async (path, expected) => {
  const { body } = await services.call('GET', `/content${path}`)
  expect(ids(body)).toEqual(expected)
})

test('lists tell how many pages there are, records and counts stand alone', async () => {
  const get = async (path: string) => (await services.call('GET', `/content${path}`)).body
  expect(await get('/api/events?pagination[pageSize]=4')).toMatchObject({
    meta: { pagination: { page: 1, pageCount: 2, total: 6 } },
  })
  expect(await get('/api/events/3?populate=*')).toMatchObject({ data: { slug: 'open-day' } })
  expect(await get('/events/3')).toMatchObject({ slug: 'open-day' })
  expect(await get('/api/events/count')).toBe(6)
})

test('a picture is kept for its owner, and a page that calls itself one is refused', async () => {
  const { token } = await services.signIn('recruiter')
  const upload = (id: string, bytes: Buffer) => {
    const part = (head: string) => `--b\r\nContent-Disposition: form-data; ${head}\r\n\r\n`
    const body = Buffer.concat([
      Buffer.from(part('name="file"; filename="image_file.jpg"\r\nContent-Type: image/jpeg')),
      bytes,
      Buffer.from(`\r\n${part('name="token"')}${token}\r\n--b--\r\n`),
    ])
    const headers = { 'Content-Type': 'multipart/form-data; boundary=b' }
    const path = `/content/api/user-avatar/${id}`
    return services.call<{ avatar: string }>('POST', `${path}/upload`, { body, headers })
  }
  const photo = readFileSync(join(__dirname, '../media/gate-small.jpg'))
  expect((await upload('user-dep', photo)).status).toBe(403)
  expect((await upload('user-recruiter', Buffer.from('<script>'))).status).toBe(415)
  const { avatar } = (await upload('user-recruiter', photo)).body
  expect(avatar).toMatch(/^user-recruiter\/\w+\.jpeg$/)
  expect((await services.call('GET', `/content/api/user-avatar/${avatar}`)).status).toBe(200)
})
