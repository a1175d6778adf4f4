/** @jest-environment node */
import { gzipSync } from 'node:zlib'
import { TestServices } from '../testServices'

const services = new TestServices()
beforeAll(() => services.start())
afterAll(() => services.stop())

const send = (body: string | Buffer, headers = {}) =>
  services.call('POST', '/reports/api/1/envelope/?sentry_key=0', { body, headers })

const frame = { function: 'open', filename: 'app:///index.js', lineno: 3, colno: 7 }
const failure = {
  timestamp: 1798848525.806,
  level: 'error',
  transaction: 'HomePage',
  exception: {
    values: [
      { type: 'TypeError', value: 'The cause' },
      { type: 'Error', value: 'Zürich failed', stacktrace: { frames: [{}, frame] } },
    ],
  },
  extra: { status: 500 },
  environment: 'develop',
  release: 'vantor@1.0.0',
  user: { id: 'u1' },
}
const feedback = {
  timestamp: 1798848526,
  level: 'info',
  message: '[issue]: More cake',
  tags: { type: 'issue' },
  fingerprint: ['not-logged-in'],
}

test('errors and feedback are read from envelopes, packed or not', async () => {
  const text = JSON.stringify(failure)
  const length = Buffer.byteLength(text)
  const attachment = '{"type":"attachment","length":4}\n\n{x\n'
  const packed = gzipSync(`{}\n${attachment}\n{"type":"event","length":${length}}\n${text}\n`)
  expect((await send(packed, { 'Content-Encoding': 'gzip' })).status).toBe(200)
  expect((await send(`{}\n{"type":"event"}\n${JSON.stringify(feedback)}`)).status).toBe(200)

  expect((await services.call('GET', '/control/reports')).body).toEqual([
    {
      at: '2027-01-02T00:08:45.806Z',
      level: 'error',
      type: 'Error',
      message: 'Zürich failed',
      stack: expect.stringMatching(/^ {4}at open \(app:\/\/\/index\.js:3:7\)\n/),
      details: { status: 500 },
      environment: 'develop',
      release: '1.0.0',
      screen: 'HomePage',
      user: { id: 'u1' },
    },
    {
      at: '2027-01-02T00:08:46.000Z',
      level: 'info',
      message: '[issue]: More cake',
      user: null,
      tags: { type: 'issue' },
      fingerprint: ['not-logged-in'],
    },
  ])
})

test.each(['{"message":"x"', '{}\n{"type":"event","length":9}\n{', '{}\n\n\nno'])(
  'what is no envelope is refused: %j',
  async (body) => expect((await send(body)).status).toBe(400),
)
