/*
 * Tests the reporter together with its real client, replacing only `fetch`, whose mock collects
 * the reports that would be sent. `reporter` is one shared object, so the order of the tests
 * matters: the disabled case comes first, then one test enables reporting, sets the user and loads
 * the client, and the later ones build on that state.
 */
import { config } from '#/core/config/config'
import { HttpFailure } from '#/core/http/HttpFailure'
import { reporter } from '#/core/reporting/reporter'
import { token } from '#/testing/token'

// The client's interval would keep Jest running.
jest.spyOn(globalThis, 'setInterval').mockReturnThis()
/**
 * Silences the warning that `captureException` prints in development or without settings; the
 * first test also checks that it was printed.
 */
const warn = jest.spyOn(console, 'warn').mockImplementation(() => {})

type Report = Record<string, unknown>

/** What the client sends to the error-reporting service: an envelope of one report each. */
const sent: Report[] = []
const fetch = jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, init) => {
  // An envelope is lines of JSON: its header, the item's header, then the report, so the third
  // line is the one to parse.
  const [, , report = ''] = String(init?.body).split('\n')
  sent.push(JSON.parse(report))
  return new Response()
})

const zora = { id: 'u1', email: 'zora@demo.test', username: 'zora@demo.test' }
/**
 * Tests run with `__DEV__` set, where `init` returns early unless this flag is on.
 */
const settings = { ...config.reporting, inDevelopmentClient: true }
const pause = () => new Promise((resolve) => setTimeout(resolve, 10))

/** The next report that arrives. */
async function received(): Promise<Report> {
  // Taking a report out of `sent` leaves the next one for the next call. If none arrives, the loop
  // goes on until Jest's time limit fails the test.
  while (true) {
    const report = sent.shift()
    if (report) return report
    await pause()
  }
}

// With `enabled: false`, `init` stores no settings, so `send` neither reports nor queues. This
// could not be tested after a successful `init`, which nothing undoes.
test('nothing is sent where reporting is disabled', async () => {
  reporter.init({ ...settings, enabled: false })
  reporter.captureException(new Error('x'))
  reporter.captureMessage('x')
  await pause()
  expect(fetch).not.toHaveBeenCalled()
  expect(warn).toHaveBeenCalled()
})

describe('where it is enabled', () => {
  // The calls wait as closures and are replayed in order, so the error is reported with
  // `HomePage`, the screen at the time, although `MenuPage` was set before the client loaded.
  test('what happened before the client was loaded is reported with its screen and user', async () => {
    reporter.init({ ...settings, enabled: true })
    reporter.setUser(zora)
    reporter.setScreen('HomePage')
    reporter.captureException(new Error('Early'), { componentStack: 'at Home' })
    reporter.setScreen('MenuPage')
    await pause()
    expect(fetch).not.toHaveBeenCalled()

    await reporter.load()
    const report = await received()
    expect(fetch).toHaveBeenCalledWith(
      expect.stringMatching('^https://reports.test/api/1/envelope/.*sentry_key=0123456789abcdef'),
      expect.anything(),
    )
    expect(report).toMatchObject({
      level: 'error',
      exception: { values: [{ type: 'Error', value: 'Early' }] },
      extra: { componentStack: 'at Home' },
      transaction: 'HomePage',
      environment: 'develop',
      release: 'vantor@2.4.0',
    })
    // `toEqual` is strict here: an e-mail address or username beside the id would fail the test.
    expect(report.user).toEqual({ id: 'u1' })
  })

  // Each row gives a title, the failure, the expected text and, optionally, further fields of the
  // report. In the service's address, `4f9a-77b1-22` contains digits and becomes `:id`, while
  // `user`, `users` and `info` stay and the query is dropped.
  test.each<[string, unknown, string, object?]>([
    [
      'people',
      new Error('No lead zora.quill@demo.test, +1 (555) 555-0100, id 1234567890'),
      'No lead [e-mail], [number], id [number]',
    ],
    [
      'what could not be parsed',
      new Error(`Unexpected token 'Z', "Zora "Quill""... is not valid JSON`),
      `Unexpected token 'Z', [text]... is not valid JSON`,
    ],
    ['tokens', new Error(`Refused ${token(5)}`), 'Refused [token]'],
    [
      'what stands in addresses',
      'Cannot open https://site.test/people/4f9a/card?firstName=Zora#x or mailto:zora@demo.test',
      'Cannot open https://site.test/people/:id/card or [address]',
    ],
    [
      'names of files, but for scripts',
      'https://site.test/static/HomePage-4f9a.js has no https://site.test/user-avatar/4f9a/zora.jpg',
      'https://site.test/static/HomePage-4f9a.js has no https://site.test/user-avatar/:id/:id',
    ],
    [
      'answers of the services',
      new HttpFailure('https://api.test/user/users/4f9a-77b1-22/info?email=zora%40b.test', {
        status: 500,
        data: { error: 'Zora Quill' },
      }),
      'Something went wrong (500). Please try again.',
      {
        extra: { status: 500, address: 'https://api.test/user/users/:id/info' },
        fingerprint: ['{{ default }}', '500', 'https://api.test/user/users/:id/info'],
      },
    ],
    ['contents of objects', { firstName: 'Zora' }, 'Failed with a value of type object'],
  ])('reports of failures leave out %s', async (_, error, message, details = {}) => {
    reporter.captureException(error)
    const report = await received()
    // This compares just the listed fields, so the next check searches the whole report for
    // anything personal left elsewhere.
    expect(report).toMatchObject({ exception: { values: [{ value: message }] }, ...details })
    // The report's own random ids can hold the digits too.
    expect(JSON.stringify(report)).not.toMatch(/zora|quill|\b555\b|demo\.test|eyJ/i)
  })

  test('a failure that is a text has no stack, by which it would be grouped', async () => {
    reporter.captureException('No leads')
    expect(JSON.stringify(await received())).not.toContain('stacktrace')
  })

  // The level `info` is what makes `cleanError` keep the message, phone number included. The full
  // user comes from the client's own copy, set in the first test of this group, since `setUser`
  // passes on only the id.
  test('feedback is sent as it was written, with its tag and the address of its sender', async () => {
    const message = '[issue]: Call me on 5555550100'
    const details = { tags: { type: 'issue' }, fingerprint: [zora.email] }
    reporter.captureMessage(message, { level: 'info', ...details })
    expect(await received()).toMatchObject({ level: 'info', message, ...details, user: zora })
  })
})
