/*
 * Runs the hook against a real store and the referral sagas, with a `fetch` that stays pending
 * until the test rejects it, and counts the requests through changes of user record, network and
 * outcome.
 */
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { commonActions } from '#/core/common/actions'
import { useCreatePellmarkLead } from '#/leads/links/useCreatePellmarkLead'
import { referral } from '#/leads/slice'
import { referralSagas } from '#/leads/tasks'
import { user } from '#/profile/slice'
import { startFeature } from '#/testing/startFeature'

test('the lead of the own link is requested once at a time, and again only after a reconnect', async () => {
  // Replaced on every call of `fetch`, so it rejects the latest request.
  let fail = () => {}
  const post = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(() => new Promise((_, reject) => (fail = () => reject(new Error('lost')))))
  const { store } = startFeature({ slices: { referral, user }, tasks: [referralSagas] })
  const dispatch = (...actions: object[]) =>
    act(async () => actions.forEach((action) => void store.dispatch(action as never)))
  const record = (firstName: string) => ({
    type: 'GET_LOGGED_IN_USER_SUCCESS',
    payload: { user: { id: 'u1', firstName } },
  })
  await renderHook(useCreatePellmarkLead, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>{children}</Provider>
    ),
  })
  await dispatch(record('Ann'))
  // A new record with the same id: the hook depends on the id alone, so a changed name must not
  // send anything.
  await dispatch(record('Anna'))
  // Going offline clears the hook's memory of its request. After the reconnect only the creating
  // flag holds back a second one.
  await dispatch({ type: commonActions.OFFLINE })
  await dispatch({ type: commonActions.ONLINE })
  expect(post).toHaveBeenCalledTimes(1)

  // The failure ends the creating state, and as the reconnect had cleared the memory, the hook
  // sends its second request at once.
  await act(async () => fail())
  expect(post).toHaveBeenCalledTimes(2)
  // No reconnect came between, so the memory still holds 'u1' and the count stays at 2.
  await act(async () => fail())
  await dispatch(record('Ann'))
  expect(post).toHaveBeenCalledTimes(2)
})
