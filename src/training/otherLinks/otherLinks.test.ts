import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import { answerRequests } from '#/testing/services'
import { startStore } from '#/testing/store'
import { otherLinksActions } from '#/training/otherLinks/requests'
import { selectOtherLinks } from '#/training/otherLinks/selectors'
import { otherLinks } from '#/training/otherLinks/slice'
import { otherLinksSagas } from '#/training/otherLinks/tasks'

const mockDevice = { store: jest.requireActual('#/testing/memoryStore').memoryStore().store }
jest.mock('#/platform/keyValueStore', () => ({
  get keyValueStore() {
    return mockDevice.store
  },
}))

const { GET_OTHER_LINKS } = otherLinksActions

test('the list is fetched once a day, and survives a failure', async () => {
  const pay = { title: 'Pay', link: 'https://pay.test' }
  const sent = answerRequests(() => ({
    body: JSON.stringify({ data: [pay, { title: 'No link' }] }),
  }))
  const { store, run } = startStore({ otherLinks }, otherLinksSagas)
  await run(() => runAsyncSaga(GET_OTHER_LINKS))
  await run(() => runAsyncSaga(GET_OTHER_LINKS))
  expect(sent).toHaveLength(1)

  jest.useFakeTimers({ now: Date.now() + 25 * 60 * 60_000, doNotFake: ['setImmediate'] })
  answerRequests(() => ({ status: 500 }))
  await expect(run(() => runAsyncSaga(GET_OTHER_LINKS))).rejects.toBe(
    'Error getting other links for ATP/DEP',
  )
  expect(selectOtherLinks(store.getState())).toEqual([pay])
  jest.useRealTimers()
})
