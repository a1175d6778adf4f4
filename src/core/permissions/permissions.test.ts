/*
 * Runs the permission sagas on a store with the real slice, while spies stand in for the
 * platform's `ask` and `read`. Requests go through `run`, and the tests then compare the answers,
 * the stored statuses and the calls to the platform. The spies are shared, so each test sets the
 * reply it needs.
 */
import { permissionsActions, type StoredStatus } from '#/core/permissions/actions'
import { permissions as slice } from '#/core/permissions/slice'
import { permissionAnswer, permissionSagas } from '#/core/permissions/tasks'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import { permissions } from '#/platform/permissions'
import { startStore } from '#/testing/store'

const ask = jest.spyOn(permissions, 'ask')
const read = jest.spyOn(permissions, 'read')

/**
 * Without `stored`, the calendar keeps the slice's default, which is undefined and not pending.
 */
function start(stored?: StoredStatus) {
  const started = startStore({ permissions: slice }, permissionSagas)
  if (stored)
    started.store.dispatch({
      type: 'SET_PERMISSION',
      permission: 'calendar',
      status: stored,
    } as never)
  return started
}

// With `denied` stored and no force, `ask` isn't called, though it would reply `granted`; with
// force, one call turns it into `granted`.
test.each<[StoredStatus | undefined, boolean, StoredStatus, boolean]>([
  [undefined, false, 'granted', true],
  ['pending', false, 'granted', true],
  ['undetermined', false, 'granted', true],
  ['denied', false, 'denied', false],
  ['denied', true, 'granted', true],
])('stored as %s and requested with force %s: %s', async (stored, force, expected, isAsked) => {
  ask.mockClear().mockResolvedValue('granted')
  const { run, store } = start(stored)
  expect(await run(() => permissionAnswer('calendar', force))).toBe(expected)
  expect(store.getState().permissions.calendar).toBe(expected)
  expect(ask).toHaveBeenCalledTimes(isAsked ? 1 : 0)
})

test('each request gets its own status, and a failed one counts as denied', async () => {
  ask.mockImplementation(async (name) => {
    if (name === 'tracking') throw new Error('not now')
    return name === 'calendar' ? 'granted' : 'denied'
  })
  const { run } = start()
  // All three start before any is awaited, so a status shared between them would show up as a
  // wrong answer.
  const names = ['mediaLibrary', 'calendar', 'tracking'] as const
  const answers = names.map((name) => run(() => permissionAnswer(name)))
  expect(await Promise.all(answers)).toEqual(['denied', 'granted', 'denied'])
})

test('only reads permissions that were requested before', async () => {
  read.mockResolvedValue('denied')
  const { run, store } = start('granted')
  // The camera is still pending, so its request ends without `read`; the calendar's `granted` is
  // replaced by what `read` returns.
  for (const permission of ['calendar', 'camera'] as const)
    await run(() => runAsyncSaga(permissionsActions.GET_PERMISSION, { permission }))
  expect(read.mock.calls).toEqual([['calendar']])
  expect(store.getState().permissions).toMatchObject({ calendar: 'denied', camera: 'pending' })
})
