/*
 * Checks that the deletion is confirmed by the backend's answer and tried a second time if the
 * code comes back as not hidden. A fake backend gives the prepared flags in turn.
 */
import { renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { queryClient } from '#/core/queries/queries'
import { useToggleHiddenUnitQrCode } from '#/qrcodes/units/queries'
import { type Answers, startFeature } from '#/testing/startFeature'

afterEach(() => queryClient.clear())

// The list may be out of date: a colleague has deleted the code since.
test.each([
  ['a listed code', [true], 1, true],
  ['a code that a colleague has deleted', [false, true], 2, true],
  ['a code that stays', [false, false], 2, false],
])('deletes %s', async (_, flags, requests, isDeleted) => {
  // Each request takes the next flag: [false, true] answers the first PUT with false and the
  // second with true, hence two requests and a success.
  const hidden = flags.values()
  const answers: Answers = {
    'PUT /recruiting/qrs/unit/a%2Fb/hidden': () => ({ sort: 'a/b', hidden: hidden.next().value }),
  }
  const app = startFeature({ slices: {}, tasks: [], answers })
  const { result } = await renderHook(() => useToggleHiddenUnitQrCode(), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={app.store}>{children}</Provider>
    ),
  })
  result.current.mutate({ sort: 'a/b' })
  // Waits for either outcome, as the last case is meant to fail and show a toast.
  await waitFor(() => expect(result.current.isSuccess || result.current.isError).toBe(true))
  expect(app.sent()).toHaveLength(requests)
  expect(result.current.isSuccess).toBe(isDeleted)
  expect(app.toasts()).toHaveLength(isDeleted ? 0 : 1)
})
