import { renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { permissions as permissionsSlice } from '#/core/permissions/slice'
import { permissionSagas } from '#/core/permissions/tasks'
import { alert } from '#/platform/alert'
import { permissions } from '#/platform/permissions'
import { usePosition } from '#/qrcodes/dropOffs/usePosition'
import { startStore } from '#/testing/store'

test('a refused permission is asked for once, and leads to the settings', async () => {
  const ask = jest.spyOn(permissions, 'ask').mockResolvedValue('denied')
  const show = jest.spyOn(alert, 'show').mockResolvedValue(0)
  const { store } = startStore({ permissions: permissionsSlice }, permissionSagas)
  await renderHook(() => usePosition(), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>{children}</Provider>
    ),
  })
  await waitFor(() => expect(show).toHaveBeenCalledTimes(1))
  expect(ask).toHaveBeenCalledTimes(1)
})
