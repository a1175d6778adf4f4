/*
 * Runs the slice and the saga of the links together against prepared answers, with the device's
 * storage replaced by one in memory.
 */
import { type Answers, refusal, startFeature } from '#/testing/startFeature'
import { otherLinks, otherLinksActions, selectOtherLinks } from '#/training/otherLinks/slice'
import { otherLinksSagas } from '#/training/otherLinks/tasks'

/**
 * Jest lifts the mock above the imports and lets its factory use outer variables only if their
 * names start with "mock". The getter puts off reading this one until the store is needed.
 */
const mockDevice = { store: jest.requireActual('#/testing/memoryStore').memoryStore().store }
jest.mock('#/platform/keyValueStore', () => ({
  get keyValueStore() {
    return mockDevice.store
  },
}))

const { GET_OTHER_LINKS } = otherLinksActions
const LINKS = 'GET /atp/other-links?populate=image'

test('the list is fetched once a day, and survives a failure', async () => {
  const pay = { title: 'Pay', link: 'https://pay.test' }
  const answers: Answers = { [LINKS]: [pay, { title: 'No link' }] }
  const { store, request, sent } = startFeature({
    slices: { otherLinks },
    tasks: [otherLinksSagas],
    answers,
  })
  await request(GET_OTHER_LINKS)
  await request(GET_OTHER_LINKS)
  expect(sent()).toHaveLength(1)

  // 25 hours is one more than the day for which the first answer is reused, so this request is
  // really sent and meets the refusal.
  jest.useFakeTimers({ now: Date.now() + 25 * 60 * 60_000, doNotFake: ['setImmediate'] })
  answers[LINKS] = refusal(500)
  await expect(request(GET_OTHER_LINKS)).rejects.toBe('Error getting other links for ATP/DEP')
  // The entry without a link was dropped on arrival, and the failed request left the earlier list
  // in place.
  expect(selectOtherLinks(store.getState())).toEqual([pay])
  jest.useRealTimers()
})
