import { renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { queryClient } from '#/core/queries/queries'
import { useToggleHiddenQRCode } from '#/qrcodes/queries'
import { useToggleHiddenUnitQrCode } from '#/qrcodes/units/queries'
import { startFeature } from '#/testing/startFeature'

afterEach(() => queryClient.clear())

// The list may be out of date: a colleague, or the same user on another phone, has changed the code since.
test.each([
  ['deletes a listed code', useToggleHiddenUnitQrCode, [true], 1, true],
  [
    'deletes a code that a colleague has deleted',
    useToggleHiddenUnitQrCode,
    [false, true],
    2,
    true,
  ],
  ['fails for a code that stays', useToggleHiddenUnitQrCode, [false, false], 2, false],
  ['hides a listed code', useToggleHiddenQRCode, [true], 1, true],
  ['hides a code that is hidden already', useToggleHiddenQRCode, [false, true], 2, true],
])('%s', async (_, useToggleHidden, flags, requests, isDone) => {
  const hidden = flags.values()
  const flip = () => ({ sort: 'a/b', hidden: hidden.next().value })
  const answers = {
    'PUT /recruiting/qrs/unit/a%2Fb/hidden': flip,
    'PUT /recruiting/qrs/recruiter/a%2Fb/hidden': flip,
  }
  const app = startFeature({ slices: {}, tasks: [], answers })
  const { result } = await renderHook(() => useToggleHidden(), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={app.store}>{children}</Provider>
    ),
  })
  result.current.mutate({ sort: 'a/b' })
  await waitFor(() => expect(result.current.isSuccess || result.current.isError).toBe(true))
  expect(app.sent()).toHaveLength(requests)
  expect(result.current.isSuccess).toBe(isDone)
  expect(app.toasts()).toHaveLength(isDone ? 0 : 1)
})
