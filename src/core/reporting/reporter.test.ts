import { config } from '#/core/config/config'
import { HttpFailure } from '#/core/http/HttpFailure'
import { reporter } from '#/core/reporting/reporter'
import { answerRequests } from '#/testing/services'
import { token } from '#/testing/token'

const warn = jest.spyOn(console, 'warn').mockImplementation(() => {})

const on = { ...config.reporting, enabled: true, inDevelopmentClient: true }

test.each<[string, unknown, object]>([
  [
    'people',
    new Error('No lead zora.quill@demo.test, +1 (555) 555-0100, id 1234567890'),
    { message: 'No lead [e-mail], [number], id [number]' },
  ],
  [
    'what could not be parsed',
    new Error(`Unexpected token 'Z', "Zora "Quill""... is not valid JSON`),
    { message: `Unexpected token 'Z', [text]... is not valid JSON` },
  ],
  ['tokens', new Error(`Refused ${token(5)}`), { message: 'Refused [token]' }],
  [
    'what stands in addresses',
    'Cannot open https://site.test/referral?firstName=Zora#x or mailto:zora@demo.test',
    { message: 'Cannot open https://site.test/referral or [address]' },
  ],
  [
    'answers of the services',
    new HttpFailure(
      'https://api2.vantor.test/user/users/4f9a-77b1-22/info/training?email=zora%40b.test',
      {
        status: 500,
        data: { error: 'Zora Quill' },
      },
    ),
    {
      message: 'Something went wrong (500). Please try again.',
      details: { status: 500, address: 'https://api2.vantor.test/user/users/:id/info/training' },
    },
  ],
])('reports of failures leave out %s', (_, error, expected) => {
  const sent = answerRequests(() => ({}))
  reporter.init(on)
  reporter.setUser({ id: 'u1', email: 'zora@demo.test', username: 'zora@demo.test' })
  reporter.captureException(error)
  const body = { level: 'error', user: { id: 'u1' }, ...expected }
  expect(sent).toMatchObject([{ url: on.endpoint, body }])
  expect(JSON.stringify(sent)).not.toMatch(/zora|quill|555|demo\.test|eyJ/i)
})

test('sends a message unchanged with its tags, and rejects when it fails', async () => {
  const answers = [{ status: 200 }, { status: 500 }]
  const sent = answerRequests(() => answers.shift() ?? {})
  const options = {
    level: 'info',
    tags: { type: 'issue' },
    fingerprint: ['zora@demo.test'],
  } as const
  reporter.init(on)
  reporter.setUser({ id: 'u1', email: 'zora@demo.test', username: 'zora@demo.test' })
  await reporter.captureMessage('[issue]: Call me on 5555550100', options)
  const user = { id: 'u1', email: 'zora@demo.test', username: 'zora@demo.test' }
  expect(sent[0]?.body).toMatchObject({
    message: '[issue]: Call me on 5555550100',
    ...options,
    user,
  })
  await expect(reporter.captureMessage('again')).rejects.toThrow('500')
})

test('captureCrash resolves after the report is sent', async () => {
  let arrive = (_: Response) => {}
  const arrival = new Promise<Response>((resolve) => (arrive = resolve))
  jest.spyOn(globalThis, 'fetch').mockReturnValue(arrival)
  reporter.init(on)
  const ended = jest.fn()
  const crash = reporter.captureCrash(new Error('x')).then(ended)
  await new Promise(setImmediate)
  expect(ended).not.toHaveBeenCalled()
  arrive({ ok: false } as Response)
  await crash
})

test('sends nothing when reporting is disabled', async () => {
  const sent = answerRequests(() => ({}))
  reporter.init({ ...on, enabled: false })
  reporter.captureException(new Error('x'))
  await reporter.captureMessage('x')
  expect(sent).toEqual([])
  expect(warn).toHaveBeenCalled()
})
