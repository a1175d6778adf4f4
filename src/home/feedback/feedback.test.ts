/*
 * Checks the feedback sagas against a stubbed reporter: online the message is reported at once,
 * offline it is queued and reported by a later retry. The tests look at what the reporter was
 * given, and at the toasts and routes that the user would see.
 */
import { CommonState, common } from '#/core/common/slice'
import { offlineQueue } from '#/core/offline/slice'
import { reporter } from '#/core/reporting/reporter'
import { request as create } from '#/core/requests/request'
import { feedbackActions } from '#/home/feedback/requests'
import { feedbackSagas } from '#/home/feedback/tasks'
import { startFeature } from '#/testing/startFeature'

const { SUBMIT_FEEDBACK } = feedbackActions
/**
 * Without `as const`, `type` would widen to string and no longer fit `Feedback`.
 */
const idea = { type: 'suggestion', message: 'More cake' } as const
const bug = { type: 'issue', message: 'No cake' } as const

const start = (online: boolean) =>
  startFeature({
    slices: { common, offlineQueue },
    state: { common: CommonState({ online }) },
    tasks: [feedbackSagas],
    answers: {},
  })

/**
 * Has to be called before the request is made, so that the stub is in place when the saga reports.
 */
const captured = () => jest.spyOn(reporter, 'captureMessage').mockReturnValue()
afterEach(() => jest.restoreAllMocks())

test('feedback is reported under the address of its sender', async () => {
  const report = captured()
  const { request, toasts } = start(true)
  await request(SUBMIT_FEEDBACK, { ...idea, email: 'a@demo.test' })
  expect(report).toHaveBeenCalledWith('[suggestion]: More cake', {
    level: 'info',
    tags: { type: 'suggestion' },
    fingerprint: ['a@demo.test'],
  })
  expect(toasts()).toEqual(['Your suggestion has been sent.'])
})

test('offline it waits, and all of it is sent later without moving the user', async () => {
  const report = captured()
  const waiting = start(false)
  await waiting.request(SUBMIT_FEEDBACK, idea, { retryOnFail: true })
  expect(report).not.toHaveBeenCalled()
  expect(waiting.toasts()).toEqual(['Your feedback will be sent when you are online'])

  // A second, separate start plays the return of the connection. It doesn't take over the first
  // one's queue, so the retries are dispatched by hand with `isRetry`.
  const { store, opened } = start(true)
  for (const params of [idea, bug])
    store.dispatch(create(SUBMIT_FEEDBACK, params, { isRetry: true, retryOnFail: true }))
  // `dispatch` doesn't wait for the sagas, so they get a moment to finish.
  await new Promise((resolve) => setTimeout(resolve, 10))
  expect(report.mock.calls.map(([text]) => text)).toEqual([
    '[suggestion]: More cake',
    '[issue]: No cake',
  ])
  // A retry ends before the saga's call to `leaveScreen`.
  expect(opened()).toEqual([])
})
