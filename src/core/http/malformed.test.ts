/*
 * Feeds sound and broken bodies to the operations of both services, to show that callers get one
 * type of content or an error, whatever was sent. The cases come from the service objects
 * themselves, so a new operation is tested unless it is listed as an exception. The last two tests
 * check what happens to single fields and list entries that don't match.
 */
import { ApiService } from '#/core/api/ApiService'
import { CmsService } from '#/core/cms/CmsService'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { answerRequests, runStep } from '#/testing/services'

const mockDevice = jest.requireActual('#/testing/memoryStore').memoryStore()
jest.mock('#/platform/keyValueStore', () => ({
  // Jest moves the mock to the top of the module, so its factory may run before `mockDevice` is
  // set. The getter reads it only when the store is used.
  get keyValueStore() {
    return mockDevice.store
  },
}))

/**
 * One content for each kind that an operation may return; it should accept one of them and refuse
 * the others.
 */
const sound = ['[{"id":"1"}]', '{"id":"1"}', '"text"', 'true', '42']

/**
 * Whole bodies, sent as they are and not wrapped in `data`. The names show up in a failed
 * comparison.
 */
const malformed = {
  nothing: '',
  'an HTML page': '<!doctype html><title>Sign in to the network</title>',
  'half a JSON text': '{"data": [{"id"',
  null: 'null',
  'a bare list': '[{"id":"1"}]',
  'a number': '42',
  'no data': '{}',
  'data null': '{"data":null,"lastKey":7,"meta":7}',
  'a text': '{"data":"text","lastKey":"x","meta":[]}',
  'a number as data': '{"data":7}',
  'a flag': '{"data":true}',
  'a record': '{"data":{"id":{}}}',
  'a mixed list': '{"data":[null,1,"a",[],{"id":null}]}',
  '10 MB': `{"data":"${'x'.repeat(10_000_000)}"}`,
}

/**
 * An empty list counts as "list", so leaving out all entries doesn't change the kind. A list with
 * anything but records in it is "mixed list".
 */
const kindOf = (data: unknown): string => {
  if (!Array.isArray(data)) return data === null ? 'null' : typeof data
  return data.every((entry) => kindOf(entry) === 'object') ? 'list' : 'mixed list'
}

type Operation = (...args: unknown[]) => SagaGenerator<object | undefined>

const dataOf = (answer: unknown) => (answer as { data: unknown } | undefined)?.data

/** Their body is the content itself. */
const bareBodies = [
  'getFeatureToggles',
  'getLatestReleaseVersionRecord',
  'getAllQuestionsCount',
  'getLinkCategoriesCount',
]
const notReads = [
  'getCmsgtDepLetter',
  'getUserAvatarUrl',
  'getChatroomAttachmentUrl',
  'sendMessageWithAttachment',
]

const cases = [...Object.entries(ApiService), ...Object.entries(CmsService)]
  .filter(([name]) => !notReads.includes(name))
  .map(([name, operation]) => {
    const isBare = bareBodies.includes(name)
    return {
      name,
      operation: operation as Operation,
      // Wraps the content as the operation expects it, so that a refusal is due to the content and
      // not to its envelope.
      bodyOf: (content: string) => (isBare ? content : `{"data":${content}}`),
      contentOf: (answer: object | undefined) => {
        // Cached lists come without the HTTP response around them.
        const isResponse = answer && Object.hasOwn(answer, 'status')
        // A response `{ status, data: { data: [] } }` is opened twice, a cached list `{ data: []
        // }` once.
        return isBare || !isResponse ? dataOf(answer) : dataOf(dataOf(answer))
      },
    }
  })

test.each(cases)('$name returns one type of content or fails', async (each) => {
  /** The type of the content parsed from a body, "undefined" when the operation fails. */
  const given = async (body: string) => {
    // A list kept from the body before could otherwise be returned in place of a failure.
    mockDevice.records.clear()
    answerRequests(() => ({ body }))
    const answer = await runStep(() => each.operation('id', {}, {})).catch((error) => {
      // Failing is allowed, but only with an `Error`; anything else thrown fails the test.
      expect(error).toBeInstanceOf(Error)
      return undefined
    })
    return kindOf(each.contentOf(answer))
  }
  // Failure is always permitted, so it is in the set from the start and leaves room for one real
  // kind.
  const kinds = new Set(['undefined'])
  for (const content of sound) kinds.add(await given(each.bodyOf(content)))
  expect(kinds.size).toBeLessThanOrEqual(2)
  // A broken body may give a kind already seen with sound content, or fail, but must not add a new
  // one.
  for (const [name, body] of Object.entries(malformed))
    expect([name, [...kinds]]).toEqual([name, expect.arrayContaining([await given(body)])])
})

test('an optional field of the wrong type counts as missing', async () => {
  const sound = { id: 'u1', phoneNumber: null, added: { later: 1 } }
  const odd = { firstName: ['Ann'], lastName: null, avatar: 7, documents: 'none' }
  // `roles` is a list, so only its entries 5 and null go, not the whole field.
  const body = { ...sound, ...odd, roles: ['general', 5, null] }
  answerRequests(() => ({ body: JSON.stringify({ data: body }) }))
  const answer = await runStep(() => ApiService.getUserById('u1'))
  // `added` is in no schema and comes through unchanged; the null of `phoneNumber` stays, while
  // that of `lastName` is dropped.
  expect(answer.data.data).toEqual({ ...sound, roles: ['general'] })
})

test('a list leaves out entries without a required field', async () => {
  const careers = [
    { slug: 'pilot', title: 'Pilot', vdscCode: 11 },
    { slug: 7, title: 'Cook' },
  ]
  answerRequests(() => ({ body: JSON.stringify({ data: careers }) }))
  const { data } = await runStep(() => CmsService.getAllCareers())
  // The number in the optional `vdscCode` costs the pilot only that field, but the one in the
  // required `slug` costs the cook the entry.
  expect(data.data).toEqual([{ slug: 'pilot', title: 'Pilot' }])
})
