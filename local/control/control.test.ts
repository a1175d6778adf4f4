/** @jest-environment node */
import { gzipSync } from 'node:zlib'
import { TestServices } from '../testServices'

const services = new TestServices()
beforeAll(() => services.start())
afterAll(() => services.stop())
beforeEach(() => services.call('POST', '/control/reset'))

const set = (answer: object) => services.call('POST', '/control/answers', { body: answer })
const roles = () => services.call('GET', '/backend/auth/roles')

test('requests are listed in order, until the log is cleared', async () => {
  await services.call('POST', '/backend/auth/auth/login?from=test', {
    body: { email: 'x' },
    headers: { 'X-Test': 'yes' },
  })
  await roles()
  const { body } = await services.call('GET', '/control/requests')
  expect(body).toEqual([
    {
      at: expect.stringMatching(/^\d{4}-.+Z$/),
      method: 'POST',
      path: '/backend/auth/auth/login?from=test',
      headers: expect.objectContaining({ 'x-test': 'yes' }),
      body: { email: 'x' },
      status: 200,
    },
    expect.objectContaining({ method: 'GET', path: '/backend/auth/roles', body: null }),
  ])
  await services.call('DELETE', '/control/requests')
  expect((await services.call('GET', '/control/requests')).body).toEqual([])
})

test('set answers take the place of the honest ones, the newest first', async () => {
  await set({ method: 'GET', path: '/backend/**', status: 503, body: { error: 'Down' } })
  await set({ method: 'GET', path: '/backend/*/roles', body: ['mine'], times: 1, delay: 50 })
  const start = Date.now()
  expect(await roles()).toEqual({ status: 200, body: ['mine'] })
  expect(Date.now() - start).toBeGreaterThanOrEqual(49)
  expect(await roles()).toEqual({ status: 503, body: { error: 'Down' } })
  // One star is one segment, and other methods are not meant.
  await set({ method: 'GET', path: '/backend/*', body: 'too short' })
  expect((await roles()).status).toBe(503)
  expect((await services.call('POST', '/backend/auth/auth/login', { body: {} })).status).toBe(200)

  // It takes whatever is sent; an honest one doesn't.
  const send = (body: string) => services.call('POST', '/backend/auth/auth/login', { body })
  const [half, tooMuch] = ['{', `"${'x'.repeat(2 ** 21)}"`]
  expect([await send(half), await send(tooMuch)]).toMatchObject([{ status: 400 }, { status: 413 }])
  expect(await send('['.repeat(2e5) + ']'.repeat(2e5))).toMatchObject({ status: 400 })
  expect((await services.call('GET', '/control/requests')).status).toBe(200)
  await set({ method: 'POST', path: '/backend/**?any=query', status: 503 })
  expect([await send(half), await send(tooMuch)]).toMatchObject([{ status: 503 }, { status: 503 }])
  expect((await set({ method: 'GET', path: '/', status: 100 })).status).toBe(400)

  await set({ method: 'GET', path: '/backend/auth/roles', status: 0 })
  await expect(roles()).rejects.toThrow('socket hang up')
  await services.call('DELETE', '/control/answers')
  expect((await roles()).status).toBe(200)
})

const eventBatch = (...ids: string[]) => ({
  api_key: 'key',
  events: ids.map((insert_id) => ({
    event_type: 'CLICK',
    event_properties: { label: 'a link' },
    time: 1,
    device_id: 'device',
    insert_id,
  })),
})

test('analytics events are kept once each, packed or not', async () => {
  const send = (body: unknown, headers?: Record<string, string>) =>
    services.call('POST', '/analytics', { body, headers })
  const packed = { 'Content-Encoding': 'gzip' }
  expect(await send(eventBatch('1', '2'))).toMatchObject({ body: { events_ingested: 2 } })
  await send(gzipSync(JSON.stringify(eventBatch('2', '3'))), packed)
  const refused = [
    await send(eventBatch('4'), packed),
    await send({ ...eventBatch('4'), api_key: '' }),
    await send({ api_key: 'key', events: [{ event_type: 'CLICK' }] }),
  ]
  expect(refused.map(({ status }) => status)).toEqual([400, 400, 400])
  const { body } = await services.call('GET', '/control/events')
  expect(body).toMatchObject(eventBatch('1', '2', '3').events)
})

test('a reset restores the seed and removes everything else', async () => {
  const { token } = await services.signIn('general')
  const mine = '/backend/user/users/user-general'
  await services.call('PUT', mine, { token, body: { firstName: 'Changed' } })
  await services.call('POST', '/control/tokens', { body: { accessSeconds: 0 } })
  await services.call('POST', '/backend/user/users/passwordResetRequest', {
    body: { email: 'dep@demo.test' },
  })
  await services.call('POST', '/analytics', { body: eventBatch('reset') })
  await set({ method: 'GET', path: '/**', status: 500 })

  await services.call('POST', '/control/reset')
  for (const path of ['requests', 'outbox', 'events']) {
    expect((await services.call('GET', `/control/${path}`)).body).toEqual([])
  }
  const { token: fresh } = await services.signIn('general')
  expect(await services.call('GET', mine, { token: fresh })).toMatchObject({
    body: { data: { firstName: 'Maya' } },
  })
})

test('pages from elsewhere have no say', async () => {
  const reset = (origin: string) =>
    services.call('POST', '/control/reset', { headers: { Origin: origin } })
  expect((await reset('https://example.org')).status).toBe(403)
  expect((await reset('http://localhost:8081')).status).toBe(200)
})
