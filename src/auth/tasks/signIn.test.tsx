import { render } from '@testing-library/react-native'
import { Form } from 'react-final-form'
import { authSagas } from '#/auth/tasks/authSagas'
import { authActions, type Credentials } from '#/core/auth/actions'
import { getFormById } from '#/core/forms/registry'
import { useSetFormById } from '#/core/forms/useSetFormById'
import { navigationActions } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { navigationSagas } from '#/core/navigation/tasks'
import { parkRequest } from '#/core/offline/actions'
import { selectSendableItems } from '#/core/offline/selectors'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import { request } from '#/core/requests/request'
import { type Action, requestType, successType } from '#/core/requests/requestType'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import { achievementActions } from '#/leaderboard/achievements/slice'
import { alert } from '#/platform/alert'
import { biometrics } from '#/platform/biometrics'
import { userActions } from '#/profile/requests'
import { answerRequests, type SentRequest } from '#/testing/services'
import { startStore } from '#/testing/store'
import { token } from '#/testing/token'
import { awaitingTraining } from '#/training/slice'

jest.mock('#/platform/biometrics', () => ({
  biometrics: { isEnrolled: jest.fn(async () => false), confirm: async () => true },
}))

function LoginForm() {
  useSetFormById(authActions.LOGIN_LOCAL)
  return null
}

const typed = () => getFormById<Credentials>(authActions.LOGIN_LOCAL)?.getState().values

/** Requests that follow a sign-in, all failing. */
const failing = [userActions.GET_LOGGED_IN_USER, achievementActions.FETCH_ACHIEVEMENTS].map(
  (type: string) =>
    new AsyncSaga(requestType(type), () => {
      throw new Error('No answer')
    }),
)

/** Renders a filled login form with a mocked backend. */
async function start(answer: (request: SentRequest) => object | number | Error) {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask'] })
  await render(
    <Form
      initialValues={{ email: 'u1@demo.test', password: 'secret' }}
      subscription={{}}
      onSubmit={() => undefined}
    >
      {() => <LoginForm />}
    </Form>,
  )
  answerRequests((request) => {
    const data = answer(request)
    if (typeof data === 'number') return { status: data }
    return data instanceof Error ? data : { body: JSON.stringify({ data }) }
  })
  const started = startStore({ awaitingTraining }, navigationSagas, authSagas, () =>
    latestRequest(...failing),
  )
  const opened = () =>
    started.actions
      .filter(({ type }) => type === successType(navigationActions.RESET_AND_NAVIGATE))
      .map((action) => (action as Action<{ payload: { params: object } }>).payload.params)
  return { ...started, opened }
}

const accepted = { auth: true, token: token(60), refresh_token: token(600) }

test('errors after a successful sign-in do not sign the user out', async () => {
  jest.mocked(biometrics.isEnrolled).mockRejectedValueOnce(new Error('No sensor'))
  const { store, run, opened } = await start(() => accepted)
  await run(() => runAsyncSaga(authActions.LOGIN_LOCAL))
  await new Promise(setImmediate)
  const { auth, common } = store.getState()
  expect(auth).toMatchObject({ token: accepted.token, localRefreshToken: null })
  expect(common.errors.has(authActions.LOGIN_LOCAL)).toBe(false)
  expect(opened()).toMatchObject([{ route: NAV_ROUTES.USER_WELCOME_PAGE }])
  expect(typed()?.password).toBe('secret')
})

test.each([
  request(authActions.LOGIN_LOCAL),
  request(userActions.UNLOCK_ACCOUNT, { unlockCode: '123456' }),
  request(authActions.VERIFY_AND_CREATE_ACCOUNT, { verificationCode: '123456' }),
])(
  '$type hides the loading overlay for the biometrics alert, and succeeds if later requests fail',
  async (asked) => {
    jest.mocked(biometrics.isEnrolled).mockResolvedValueOnce(true)
    let decline = (_: number) => {}
    const ask = jest.spyOn(alert, 'show').mockClear()
    ask.mockReturnValue(new Promise((resolve) => (decline = resolve)))
    const { store } = await start(() => accepted)
    store.dispatch(asked)
    await new Promise(setImmediate)
    expect(ask).toHaveBeenCalledTimes(1)
    expect(store.getState().common.globalLoads.toArray()).toEqual([])

    decline(0)
    await new Promise(setImmediate)
    const { auth, common } = store.getState()
    expect(auth).toMatchObject({ token: accepted.token, localRefreshToken: null })
    const refused = common.errors.keySeq().filter((type) => !failing.some(({ id }) => id === type))
    expect([...refused]).toEqual([])
  },
)

test('verifying again signs in when the response to the account creation was lost', async () => {
  let isCreated = false
  const { store, run } = await start(({ url }) => {
    if (url.endsWith('/user/users')) {
      isCreated = true
      return new Error('Failed to fetch')
    }
    // The code can be used only once.
    if (url.endsWith('/verifyUserEmail') && isCreated) return 400
    return url.endsWith('/login') ? accepted : {}
  })
  const details = { email: 'u1@demo.test', password: 'secret' }
  store.dispatch({
    type: successType(authActions.SAVE_ACCOUNT_DETAILS_AND_SEND_VERIFICATION),
    payload: details,
  } as Action)
  const verify = () =>
    run(() => runAsyncSaga(authActions.VERIFY_AND_CREATE_ACCOUNT, { verificationCode: '1' }))
  await expect(verify()).rejects.toBe('No Internet Connection')
  await verify()
  const { token: held, showConfirmationModal } = store.getState().auth
  expect([held, showConfirmationModal]).toEqual([accepted.token, true])
})

test('signing in over the session of another user resets the store first, but for what waits to be sent', async () => {
  const { store, run } = await start(({ url }) => (url.endsWith('login') ? accepted : {}))
  const other = { token: token(60, { id: 'u2' }), refreshToken: token(600, { id: 'u2' }) }
  store.dispatch({
    type: successType(authActions.LOGIN_LOCAL),
    payload: { ...other, temporary: true },
  } as Action)
  store.dispatch(parkRequest({ type: 'SEND_LEAD', params: {}, madeBy: 'u2' }))
  await run(() => runAsyncSaga(authActions.LOGIN_LOCAL))
  const state = store.getState()
  expect(state.auth).toMatchObject({ token: accepted.token, temporaryLogin: false })
  expect(selectSendableItems(state).size).toBe(0)
  expect(state.offlineQueue.queuedItems.toArray()).toMatchObject([{ madeBy: 'u2' }])
})

test.each([
  ['a wrong password says so at the login page', { auth: false }, 'Invalid email/password', 1],
  ['an account that is still locked asks for a code', { auth: false, locked: true }, undefined, 0],
])('after an unlock, %s', async (_, answer, message, timesBack) => {
  const { store, actions, run } = await start(({ url }) => (url.endsWith('login') ? answer : {}))
  await run(() => runAsyncSaga(userActions.UNLOCK_ACCOUNT, { unlockCode: '123456' }))
  await new Promise(setImmediate)
  const { errors, globalLoads } = store.getState().common
  expect(errors.toObject()).toEqual(message ? { [authActions.LOGIN_LOCAL]: message } : {})
  expect(globalLoads.toArray()).toEqual([])
  expect(actions.filter(({ type }) => type === navigationActions.GO_BACK)).toHaveLength(timesBack)
})

test.each([
  ['the backend rejects', token(600), { refreshed: false }, 'no auth'],
  ['gets no response', token(600), new Error('Failed to fetch'), 'No Internet Connection'],
  ['has expired', token(-60), 401, 'Please log in again.'],
])('a biometric sign-in that %s fails with a reason', async (_, held, answer, reason) => {
  const { store, run } = await start(() => answer)
  store.dispatch({ type: 'CLEAR_AUTH_SUCCESS', payload: { localRefreshToken: held } } as Action)
  await run(() => runAsyncSaga(authActions.LOGIN_WITH_BIOMETRICS))
  await new Promise(setImmediate)
  const { auth, common } = store.getState()
  expect(auth).toMatchObject({ refreshToken: null, localRefreshToken: held })
  expect(String(common.errors.get(authActions.LOGIN_WITH_BIOMETRICS))).toContain(reason)
})

test('a biometric sign-in can be cancelled while the backend does not respond', async () => {
  const held = token(600)
  const { store, actions } = await start(() => accepted)
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}))
  store.dispatch({ type: 'CLEAR_AUTH_SUCCESS', payload: { localRefreshToken: held } } as Action)
  store.dispatch(request(authActions.LOGIN_WITH_BIOMETRICS))
  await new Promise(setImmediate)
  expect(store.getState().auth.refreshToken).toBe(held)
  store.dispatch({ type: navigationActions.CANCEL_BIOMETRICS })
  await new Promise(setImmediate)
  const { auth, common } = store.getState()
  expect(auth).toMatchObject({ refreshToken: null, localRefreshToken: held })
  expect(actions.filter(({ type }) => type === navigationActions.GO_BACK)).toHaveLength(1)
  expect([common.loads.size, common.errors.size]).toEqual([0, 0])
})
