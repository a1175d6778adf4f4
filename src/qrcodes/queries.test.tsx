import { renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { queryClient } from '#/core/queries/queries'
import { useToggleHiddenQRCode, useUpdateQRCode } from '#/qrcodes/queries'
import { useToggleHiddenUnitQrCode, useUpdateUnitQrCode } from '#/qrcodes/units/queries'
import { type Answers, startFeature } from '#/testing/startFeature'

afterEach(() => queryClient.clear())

/** Sends one change, and waits until it has succeeded or failed. */
async function send<Params>(
  useChange: () => {
    mutate: (params: Params) => void
    isSuccess: boolean
    isError: boolean
  },
  params: Params,
  answers: Answers,
) {
  const app = startFeature({ slices: {}, tasks: [], answers })
  const { result } = await renderHook(() => useChange(), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={app.store}>{children}</Provider>
    ),
  })
  result.current.mutate(params)
  await waitFor(() => expect(result.current.isSuccess || result.current.isError).toBe(true))
  return { app, isDone: result.current.isSuccess }
}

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
])('%s', async (_, useToggleHidden, flags, requests, isExpected) => {
  const hidden = flags.values()
  const flip = () => ({ sort: 'a/b', hidden: hidden.next().value })
  const { app, isDone } = await send(
    useToggleHidden,
    { sort: 'a/b' },
    {
      'PUT /recruiting/qrs/unit/a%2Fb/hidden': flip,
      'PUT /recruiting/qrs/recruiter/a%2Fb/hidden': flip,
    },
  )
  expect(app.sent()).toHaveLength(requests)
  expect(isDone).toBe(isExpected)
  expect(app.toasts()).toHaveLength(isExpected ? 0 : 1)
})

test('an edit keeps what somebody else has changed since the form was opened', async () => {
  const unit = { name: 'Band', component: 'HV', description: 'Music', contactName: 'Ann' }
  const now = { ...unit, description: 'Marches', contactEmail: 'ann@demo.test', views: 3 }
  const { contactName: _, ...values } = { ...unit, name: 'Harbor Band' }
  const initial = { ...unit, contactEmail: undefined }
  const edited = await send(
    useUpdateUnitQrCode,
    { sort: 'u1', initial, values },
    {
      'GET /recruiting/qrs/unit': [{ ...now, sort: 'u1' }],
      'PUT /recruiting/qrs/unit/u1': { sort: 'u1' },
    },
  )
  const { contactEmail, description } = now
  expect(edited.app.sent().at(-1)?.[1]).toEqual({
    name: 'Harbor Band',
    component: 'HV',
    description,
    contactEmail,
  })

  const opened = { name: 'Fair', secondarySource: 'FAIR', description: 'Blue' }
  const own = await send(
    useUpdateQRCode,
    { sort: 'q1', initial: opened, values: { ...opened, description: 'Green' } },
    {
      'GET /recruiting/qrs/recruiter': [{ ...opened, sort: 'q1', name: 'Spring fair', views: 7 }],
      'PUT /recruiting/qrs/recruiter/q1': { sort: 'q1' },
    },
  )
  expect(own.app.sent().at(-1)?.[1]).toEqual({
    sort: 'q1',
    name: 'Spring fair',
    secondarySource: 'FAIR',
    description: 'Green',
  })
})
