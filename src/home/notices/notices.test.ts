import { notice, noticeActions, selectNotices } from '#/home/notices/slice'
import { noticeSagas } from '#/home/notices/tasks'
import { refusal, startFeature, wholeBody } from '#/testing/startFeature'

const mockSecure = jest.requireActual('#/testing/memoryStore').memoryStore()
jest.mock('#/platform/secureStore', () => ({
  get secureStore() {
    return mockSecure.store
  },
}))

const { CLEANUP_ALREADY_READ_NOTICES, GET_NOTICES, MARK_NOTICE_READ } = noticeActions

const now = '2027-05-01T10:00:00.000Z'
const filter = encodeURIComponent(now)
const CURRENT = `GET /notices?filters%5BstartDate%5D%5B%24lte%5D=${filter}&filters%5BendDate%5D%5B%24gte%5D=${filter}`

const notices = [1, 2, 3].map((id) => ({ id, message: `${id}`, startDate: `2027-04-0${id}` }))

test('dismissed notices stay away, until no page of the service lists them', async () => {
  jest.useFakeTimers({ now: new Date(now), doNotFake: ['setImmediate', 'setTimeout'] })
  const page = (id: number) =>
    wholeBody({ data: [{ id, message: '' }], meta: { pagination: { pageCount: 2 } } })
  const { answers, request, store } = startFeature({
    slices: { notice },
    tasks: [noticeSagas],
    answers: {
      [CURRENT]: notices,
      'GET /notices': page(1),
      'GET /notices?pagination%5Bpage%5D=2': refusal(500),
    },
  })
  const shown = () => selectNotices(store.getState()).map(({ id }) => id)
  const dismissed = () => JSON.parse(mockSecure.records.get('ALREADY_READ_NOTICES') ?? '')

  await request(GET_NOTICES)
  expect(shown()).toEqual([3, 2, 1])
  answers[CURRENT] = refusal(500)
  await Promise.all([request(MARK_NOTICE_READ, { id: 2 }), request(MARK_NOTICE_READ, { id: 3 })])
  expect(shown()).toEqual([1])
  answers[CURRENT] = notices
  await request(GET_NOTICES)
  expect(shown()).toEqual([1])

  await expect(request(CLEANUP_ALREADY_READ_NOTICES)).rejects.toThrow()
  expect(dismissed()).toEqual([2, 3])
  answers['GET /notices?pagination%5Bpage%5D=2'] = page(3)
  await request(CLEANUP_ALREADY_READ_NOTICES)
  expect(dismissed()).toEqual([3])
  jest.useRealTimers()
})
