import { waitFor } from '@testing-library/react-native'
import { queryClient } from '#/core/queries/queries'
import { querySagas } from '#/core/queries/tasks'
import { startStore } from '#/testing/store'

test('nothing asked for one person is left for the next', async () => {
  const { store } = startStore({}, querySagas)
  queryClient.setQueryData(['profile'], 'Ann')
  let arrive = (_: string) => {}
  const late = queryClient
    .fetchQuery({
      queryKey: ['leads'],
      queryFn: () => new Promise((resolve) => (arrive = resolve)),
    })
    .catch(() => undefined)
  store.dispatch({ type: 'CLEAR_AUTH_SUCCESS', payload: {} })
  arrive('Bea')
  await late
  await waitFor(() => expect(queryClient.getQueryCache().getAll()).toEqual([]))
})
