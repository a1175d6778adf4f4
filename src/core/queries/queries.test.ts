/*
 * Starts a store with the query saga and checks what the shared query client holds after two
 * events: a cleared sign-in, and a network that went away and came back.
 */
import { renderHook, waitFor } from '@testing-library/react-native'
import { queryClient, useQuery } from '#/core/queries/queries'
import { querySagas } from '#/core/queries/tasks'
import { startStore } from '#/testing/store'

afterEach(() => queryClient.clear())

test('nothing asked for one person is left for the next', async () => {
  const { store } = startStore({}, querySagas)
  queryClient.setQueryData(['profile'], 'Ann')
  let arrive = (_: string) => {}
  const late = queryClient
    .fetchQuery({
      queryKey: ['leads'],
      // Handing `resolve` out keeps this load open until the sign-in has been cleared.
      queryFn: () => new Promise((resolve) => (arrive = resolve)),
    })
    .catch(() => undefined)
  store.dispatch({ type: 'CLEAR_AUTH_SUCCESS', payload: {} })
  arrive('Bea')
  await late
  await waitFor(() => expect(queryClient.getQueryCache().getAll()).toEqual([]))
})

test('what a screen could not have without a network comes with it', async () => {
  const { store } = startStore({}, querySagas)
  const queryFn = jest.fn().mockRejectedValueOnce(new Error('Network Error')).mockResolvedValue(7)
  // With `retry: false` the first failure shows at once, and the call that gives 7 can't be an
  // ordinary retry.
  const { result } = await renderHook(() =>
    useQuery({ queryKey: ['orders'], queryFn, retry: false }),
  )
  await waitFor(() => expect(result.current.isError).toBe(true))
  for (const type of ['COMMON_OFFLINE', 'COMMON_ONLINE']) store.dispatch({ type })
  await waitFor(() => expect(result.current.data).toBe(7))
})
