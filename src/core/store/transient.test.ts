import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { action, successType } from '#/core/requests/requestType'
import { createSelectorFactory } from '#/core/store/createSelectorFactory'
import { transient, transientActions } from '#/core/store/transient'

test('a change of screen clears the transient state', () => {
  const opened = ['a', 'b'].reduce(
    (state, key) => transient(state, action(transientActions.UPDATE, { key, value: true })),
    transient(undefined, { type: '' }),
  )
  expect(opened.toObject()).toEqual({ a: true, b: true })
  const request = navigate(NAV_ROUTES.MENU_PAGE)
  expect(transient(opened, request)).toBe(opened)
  expect(transient(opened, { type: successType(request.type) }).size).toBe(0)
  expect(transient(opened, { type: 'AFTER_NAVIGATE' }).size).toBe(0)
})

test('creates one selector per key and caches it', () => {
  const make = jest.fn((key: string) => () => key)
  const select = createSelectorFactory(make)
  expect([select.a?.(), select.b?.(), select.a?.()]).toEqual(['a', 'b', 'a'])
  expect(select.a).toBe(select.a)
  expect(make).toHaveBeenCalledTimes(2)
})
