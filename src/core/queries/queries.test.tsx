/*
 * Checks the backend hooks, the query client and the query saga together, against a started store
 * and the answers given to `answerRequests`. The backend hooks are rendered in a provider for that
 * store, because they read the token and the user from it at the time of a call. Query client and
 * online state belong to the module and not to a test, so both are put back after each one.
 * Several tests hold an answer back and release it by hand, to fix whether it comes before or
 * after another event.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { delay, put } from 'typed-redux-saga'
import { authActions } from '#/core/auth/actions'
import { CHAT_KEY, CHATROOM_USERS_KEY } from '#/core/cache/keys'
import { LocalCache } from '#/core/cache/LocalCache'
import { commonActions } from '#/core/common/actions'
import { personalDataSagas } from '#/core/device/personalData'
import { record, text } from '#/core/http/schemas'
import { encoded } from '#/core/http/url'
import { useBackendMutation, useBackendQuery } from '#/core/queries/backend'
import { onlineManager, queryClient, useQuery } from '#/core/queries/queries'
import { querySagas } from '#/core/queries/tasks'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { storeActions } from '#/core/store/actions'
import { files } from '#/platform/files'
import { answerRequests } from '#/testing/services'
import { startFeature } from '#/testing/startFeature'
import { token } from '#/testing/token'

beforeEach(() => {
  jest.spyOn(files, 'clear').mockResolvedValue()
  jest.spyOn(LocalCache, 'removeMany').mockResolvedValue()
  // For each prefix asked for, one key is reported: the prefix with `_1` behind it. The test of
  // the change of user expects just these keys to be removed.
  jest.spyOn(LocalCache, 'getAllKeys').mockImplementation(async (keys) => [`${keys?.startsWith}_1`])
})
afterEach(() => {
  // One test ends offline, and `retry` would then refuse every retry in the tests after it.
  onlineManager.setOnline(true)
  queryClient.clear()
  jest.restoreAllMocks()
})

function start(access: string | null = null, ...others: (() => SagaGenerator)[]) {
  const tasks = [querySagas, personalDataSagas, ...others]
  const app = startFeature({ slices: {}, tasks, access })
  return {
    ...app,
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={app.store}>{children}</Provider>
    ),
  }
}

const data = (value: unknown) => ({ body: JSON.stringify({ data: value }) })

// A sign-in over an existing session has to clear as much as a reset of the store.
test.each([
  ['signs in', (app: ReturnType<typeof start>) => app.signIn('bea')],
  ['resets the store', (app) => app.store.dispatch({ type: storeActions.RESET_STORE })],
])('the answers and files for one user are gone when another %s', async (_, leave) => {
  const app = start()
  app.signIn('ann')
  // Ann's own sign-in clears no files, so the call expected at the end must come from her leaving.
  expect(files.clear).not.toHaveBeenCalled()
  // The user's id is read from the second dot-separated part of the token. A request sent for ann
  // is therefore answered with `code of ann`, and one without a token with `code of nobody`.
  const owner = ({ headers: { Authorization = '' } }: { headers: Record<string, string> }) =>
    Authorization && JSON.parse(atob(Authorization.split('.')[1] ?? '')).id
  answerRequests((request) => data(`code of ${owner(request) || 'nobody'}`))

  // One query on screen, one of a closed screen, one whose request is still running.
  const { result } = await renderHook(
    () => useBackendQuery(['mySiteQRCode'], (backend) => backend.get(text, '/mySite')),
    { wrapper: app.wrapper },
  )
  await waitFor(() => expect(result.current.data).toBe('code of ann'))
  queryClient.setQueryData(['leads'], 'leads of ann')
  let answer = (_: string) => {}
  const pending = queryClient
    .fetchQuery({ queryKey: ['late'], queryFn: () => new Promise((resolve) => (answer = resolve)) })
    .catch(() => undefined)

  // Ann's request is answered only after she has left, the order in which her data could get back
  // into a cleared cache.
  await act(async () => {
    leave(app)
    answer('late answer for ann')
    await pending
  })
  // The query on screen must load again: with bea's token after the sign-in, without any after the
  // reset.
  await waitFor(() => expect(result.current.data).toMatch(/bea|nobody/))
  // Looks through the data of all entries, whatever their key, so a leftover of the closed screen
  // or of the late request is found too.
  expect(
    JSON.stringify(
      queryClient
        .getQueryCache()
        .getAll()
        .map(({ state }) => state.data),
    ),
  )
    .not //
    .toContain('ann')
  expect(files.clear).toHaveBeenCalled()
  const chats = [CHAT_KEY, CHATROOM_USERS_KEY].map((key) => `${key}_1`)
  await waitFor(() => expect(LocalCache.removeMany).toHaveBeenCalledWith(chats))
})

test('a mutation refetches what it makes stale and shows its toasts, but not to the next user', async () => {
  const app = start()
  app.signIn('ann')
  let codes = 1
  let status = 200
  // A PUT raises `codes` even when it is answered with an error. The list shows a higher number
  // only after it has been fetched again.
  const sent = answerRequests(({ method }) => {
    if (method === 'PUT') codes++
    return method === 'PUT' ? { ...data({}), status } : data(`${codes}`)
  })
  const onSuccess = jest.fn()
  const { result } = await renderHook(
    () => ({
      list: useBackendQuery(['codes', 'shown'], (backend) => backend.get(text, '/qrs')),
      hide: useBackendMutation(
        ['hide'],
        (backend, sort: string) => backend.put(record, encoded`/qrs/${sort}/hidden`, {}),
        {
          invalidates: [['codes']],
          successToast: { description: 'Hidden' },
          errorToast: { title: 'QR Error', description: 'Try again.' },
          onSuccess,
        },
      ),
    }),
    { wrapper: app.wrapper },
  )
  await waitFor(() => expect(result.current.list.data).toBe('1'))
  await act(() => result.current.hide.mutateAsync('a/b?c'))
  await waitFor(() => expect(result.current.list.data).toBe('2'))
  // The first request was the load of the list, the second is the PUT. `encoded` keeps the slash
  // and the question mark of `a/b?c` inside one path segment.
  expect(sent[1]).toMatchObject({ method: 'PUT', body: {} })
  expect(sent[1]?.url).toMatch(/\/qrs\/a%2Fb%3Fc\/hidden$/)

  // The answers read `status` when they are made, so the same PUT fails from here on. `Hidden`
  // stays, because a mutation takes back only toasts of failures.
  status = 500
  await act(() => result.current.hide.mutateAsync('x').catch(() => undefined))
  expect(app.toasts()).toEqual(['Hidden', 'Try again.'])

  // The loop sets the outer `status`, so the user changes once during a call that succeeds and
  // once during one that fails.
  for (status of [200, 500]) {
    await act(async () => {
      const late = result.current.hide.mutateAsync('x').catch(() => undefined)
      app.signIn(`next${status}`)
      await late
    })
    await waitFor(() => expect(result.current.list.data).toBe(`${codes}`))
  }
  // Still the two toasts from before: the success for a user who has left neither adds one nor
  // takes back `Try again.`, and the failure adds none.
  expect(app.toasts()).toHaveLength(2)
  expect(onSuccess).toHaveBeenCalledTimes(1)
})

test('a first load that began before a change is repeated', async () => {
  const app = start()
  answerRequests(() => data({}))
  // The first load never ends. Invalidating alone would wait for it, so `new` can arrive only
  // because `refetchStale` cancels first.
  const queryFn = jest
    .fn()
    .mockReturnValueOnce(new Promise(() => {}))
    .mockResolvedValue('new')
  const { result } = await renderHook(
    () => ({
      list: useQuery({ queryKey: ['codes'], queryFn }),
      change: useBackendMutation(['change'], (backend) => backend.put(record, '/qrs', {}), {
        invalidates: [['codes']],
      }),
    }),
    { wrapper: app.wrapper },
  )
  await act(() => result.current.change.mutateAsync())
  await waitFor(() => expect(result.current.list.data).toBe('new'))
})

test('a double tap sends once, and another call is sent while the first one runs', async () => {
  const app = start()
  const sent = answerRequests(() => data({}))
  const { result } = await renderHook(
    () =>
      useBackendMutation(['find'], (backend, zip: { zip: string }) =>
        backend.post(record, '/find', zip),
      ),
    { wrapper: app.wrapper },
  )
  // All four calls come before the next render. Each passes a new object, so equal ones are
  // recognised by their hash. Only the latest call is remembered: `1`, `2`, `1` would be sent
  // three times.
  await act(async () => {
    for (const zip of ['1', '1', '2', '2']) result.current.mutate({ zip })
  })
  await waitFor(() => expect(result.current.isSuccess).toBe(true))
  expect(sent.map(({ body }) => body)).toEqual([{ zip: '1' }, { zip: '2' }])
})

test('calls with an expired token share one renewal, and are sent again', async () => {
  const [expired, renewed] = [token(-60), token(600)]
  // `sent` here and `refresh` in the generator are declared further down. That works because
  // neither function runs before the hook is rendered.
  const posted = () => sent.filter(({ method }) => method === 'POST').map(({ body }) => body)
  const renew = jest.fn(function* (): SagaGenerator {
    // On a busy machine the queries are refused before the mutation begins.
    while (!posted().length) yield* delay(1)
    yield* put(refresh.success({ token: renewed }))
  })
  const refresh = new AsyncSaga(authActions.REFRESH_TOKEN, renew)
  const app = start(expired, () => latestRequest(refresh))
  // Only the token decides the answer, so a call succeeds once it is sent with the renewed one.
  const sent = answerRequests(({ headers }) =>
    headers.Authorization === `Bearer ${renewed}` ? data('fresh') : { status: 401 },
  )
  const { result } = await renderHook(
    () => ({
      leads: useBackendQuery(['leads'], (backend) => backend.get(text, '/leads')),
      codes: useBackendQuery(['codes'], (backend) => backend.get(text, '/qrs')),
      add: useBackendMutation(['add'], (backend) => backend.post(text, '/qrs', { name: 'x' })),
    }),
    { wrapper: app.wrapper },
  )
  await act(() => result.current.add.mutate())
  await waitFor(() => {
    const { leads, codes, add } = result.current
    expect([leads.data, codes.data, add.data]).toEqual(['fresh', 'fresh', 'fresh'])
  })
  // Two queries and a mutation were refused, yet one renewal served them all. The same body is
  // posted twice: once refused, once repeated.
  expect(renew).toHaveBeenCalledTimes(1)
  expect(posted()).toEqual([{ name: 'x' }, { name: 'x' }])
})

// The last column is a part of the error that the caller gets. If the renewal ends without a
// usable token, that is the first 401; if the renewal itself fails, its own error takes the place
// of the 401.
test.each<[string, (app: ReturnType<typeof start>) => void, string]>([
  ['another user signs in meanwhile', (app) => app.signIn('bea'), '401'],
  ['the token stays the same', () => undefined, '401'],
  [
    'the renewal fails',
    () => {
      throw new Error('Network Error')
    },
    'Network Error',
  ],
])('a call with an expired token is not sent again when %s', async (_, renew, failure) => {
  const refresh = new AsyncSaga(authActions.REFRESH_TOKEN, function* (): SagaGenerator {
    // The pause lets `renew` run while the call is already waiting for the renewal. What it throws
    // ends the saga as a failure.
    yield* delay(0)
    renew(app)
  })
  const app = start(token(-60), () => latestRequest(refresh))
  const sent = answerRequests(() => ({ status: 401 }))
  const { result } = await renderHook(
    () => useBackendMutation(['add'], (backend) => backend.post(text, '/qrs', {})),
    { wrapper: app.wrapper },
  )
  await act(() => result.current.mutate())
  await waitFor(() => expect(result.current.error?.message).toContain(failure))
  expect(sent).toHaveLength(1)
})

test('a query that failed without a network runs again afterwards', async () => {
  const { store } = start()
  const queryFn = jest.fn().mockRejectedValueOnce(new Error('Network Error')).mockResolvedValue(7)
  // No provider is needed: `useQuery` is bound to the module's client and reads nothing from the
  // store.
  const { result } = await renderHook(() =>
    useQuery({ queryKey: ['orders'], queryFn, retry: false }),
  )
  await waitFor(() => expect(result.current.isError).toBe(true))
  // The saga takes OFFLINE before it listens for ONLINE, so the order matters: ONLINE alone would
  // repeat nothing.
  for (const type of [commonActions.OFFLINE, commonActions.ONLINE]) store.dispatch({ type })
  await waitFor(() => expect(result.current.data).toBe(7))
})

test('without a network a query fails at once, without retries', async () => {
  const { store } = start()
  store.dispatch({ type: commonActions.OFFLINE })
  // Online, an error without a status is retried while the failure count is below 3, which makes
  // four calls. Offline, `retry` refuses before it looks at the count.
  const queryFn = jest.fn().mockRejectedValue(new Error('Network Error'))
  const { result } = await renderHook(() => useQuery({ queryKey: ['orders'], queryFn }))
  await waitFor(() => expect(result.current.isError).toBe(true))
  expect(queryFn).toHaveBeenCalledTimes(1)
})

test('a failed search shows a toast until the next one succeeds, and none once it is replaced', async () => {
  const app = start()
  // Holds one function per search, so that searches can be ended in any order and with any status.
  const ends: Record<string, (status: number) => void> = {}
  const search = (_: unknown, zip: string) =>
    new Promise<string>((resolve, reject) => {
      ends[zip] = (status) => (status === 200 ? resolve(zip) : reject(new Error(`${status}`)))
    })
  const { result } = await renderHook(
    () =>
      useBackendMutation(['find'], search, {
        errorToast: { description: 'Not found' },
        latestOnly: true,
      }),
    { wrapper: app.wrapper },
  )
  const find = (zip: string) => act(async () => result.current.mutate(zip))
  const end = (zip: string, status: number) =>
    act(async () => {
      ends[zip]?.(status)
      // Gives the callbacks of the mutation time to run before `act` returns.
      await new Promise((resolve) => setTimeout(resolve, 0))
    })
  const shown = () =>
    app.store.getState().common.notifications.map(({ description }) => description)

  await find('1')
  await end('1', 500)
  expect([...shown()]).toEqual(['Not found'])
  // From here the clock stands a second ahead, so the next searches begin later than the first
  // toast.
  const later = Date.now() + 1000
  jest.spyOn(Date, 'now').mockReturnValue(later)
  await find('2')
  await find('3')
  // The success of `3` takes back the toast of `1`. The failure of `2` comes after it and shows
  // nothing, since `sending` no longer holds its parameters.
  await end('3', 200)
  await end('2', 500)
  expect([...shown()]).toEqual([])
  await find('4')
  // With `latestOnly`, `reset` empties `sending` too, so the failure of `4` counts as replaced
  // although no newer search was made.
  await act(async () => result.current.reset())
  await end('4', 500)
  expect([...shown()]).toEqual([])
})
