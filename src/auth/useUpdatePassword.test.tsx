import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { useUpdatePassword } from '#/auth/useUpdatePassword'
import { startStore } from '#/testing/store'

test('a pending password update stays pending when the page is reopened', async () => {
  let answer = () => {}
  const fetching = jest.spyOn(globalThis, 'fetch').mockImplementation(
    () =>
      new Promise((resolve) => {
        answer = () => resolve({ ok: true, status: 200, text: async () => '' } as Response)
      }),
  )
  const { store } = startStore()
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
  const first = await renderHook(useUpdatePassword, { wrapper })
  await act(async () => first.result.current.update({ password: 'Br4nd-new!' }))
  await first.unmount()

  const { result } = await renderHook(useUpdatePassword, { wrapper })
  const isBusy = result.current.isPending
  answer()
  await waitFor(() => expect(result.current.isPending).toBe(false))
  expect(isBusy).toBe(true)
  expect(fetching).toHaveBeenCalledTimes(1)
})
