import { act, renderHook } from '@testing-library/react-native'
import type { FormApi } from 'final-form'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { successType } from '#/core/requests/requestType'
import type { ProfileFormValues } from '#/profile/profileForm'
import { userActions } from '#/profile/requests'
import { useFilteredNavForRole } from '#/profile/useFilteredNavForRole'
import { useLoadedProfile } from '#/profile/useLoadedProfile'
import { openForm } from '#/testing/openForm'
import { startProfile } from '#/testing/profile'

function start(roles?: string[]) {
  const loggedInUser = roles ? { id: 'u1', roles } : null
  const { store } = startProfile({ loggedInUser }, {}, roles ? undefined : null)
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  )
  return { store, wrapper }
}

test.each([
  [['dep'], ['a', 'c']],
  [undefined, ['b']],
])('for the roles %j a map keeps its order: %j', async (roles, expected) => {
  const map = new Map([...'abc'].map((key) => [key, key]))
  const allowed = (roles: unknown) => (roles === null ? ['b'] : ['c', 'a'])
  const { wrapper } = start(roles)
  const { result } = await renderHook(() => useFilteredNavForRole(map, allowed), { wrapper })
  expect([...result.current.keys()]).toEqual(expected)
})

test('merges loaded values into the open form, keeping unsaved changes', async () => {
  const { store, wrapper } = start(['dep'])
  const form: FormApi<ProfileFormValues> = await openForm(userActions.UPDATE_USER_DATA, {})
  await renderHook(() => useLoadedProfile(form), { wrapper })
  form.change('lastName', 'typed')
  const user = { id: 'u1', firstName: 'loaded', lastName: 'loaded' }
  await act(() => {
    store.dispatch({ type: successType(userActions.GET_LOGGED_IN_USER), payload: { user } })
  })
  expect(form.getState().values).toMatchObject({ firstName: 'loaded', lastName: 'typed' })
})
