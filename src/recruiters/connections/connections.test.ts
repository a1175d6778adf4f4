/*
 * Checks the connections feature at three levels. The reducer is called directly with one action
 * per case, the selectors run on a hand-made state, and the sagas run first against canned answers
 * and then against a local backend. In the last part every signed-in user has a store of their
 * own, so a change made by one is seen by the other only after loading the list again.
 */
import { refreshToken as renewToken } from '#/auth/tasks/session'
import { AuthState } from '#/core/auth/slice'
import { latestRequest } from '#/core/requests/register'
import { type Action, successType } from '#/core/requests/requestType'
import type { RootState } from '#/core/store/state'
import * as time from '#/core/time'
import { userActions } from '#/profile/requests'
import { UserState, user } from '#/profile/slice'
import { userSagas } from '#/profile/tasks/userSagas'
import type { Connection } from '#/recruiters/connections/records'
import { userConnectionActions } from '#/recruiters/connections/requests'
import {
  getApprovedConnections,
  getAtpConnections,
  getNonAtpConnections,
  getRequestedConnections,
  getSentConnections,
  selectAtpConnectionsWithUpcomingEad,
  selectConnections,
} from '#/recruiters/connections/selectors'
import { ConnectState, connect } from '#/recruiters/connections/slice'
import { connectionSagas, getConnections } from '#/recruiters/connections/tasks'
import { reachBackend } from '#/testing/localServices'
import { startProfile } from '#/testing/profile'
import { startFeature } from '#/testing/startFeature'
import { TestServices } from '../../../local/testServices'

const { GET_CONNECTIONS, ACCEPT_CONNECTION, REMOVE_CONNECTION } = userConnectionActions
const { OVERRIDE_CONNECTIONS } = userConnectionActions

// The reducer cases replace the clock; without the restore that fixed time would leak into the
// tests after them.
afterEach(() => jest.restoreAllMocks())

/**
 * The id is u1 throughout, so sort is what tells the records apart. In the selector test it also
 * serves as the label by which results are compared.
 */
const one = (sort: string, updatedAt?: string, rest: Partial<Connection> = {}): Connection => ({
  id: 'u1',
  sort,
  ...(updatedAt && { updatedAt }),
  ...rest,
})
/**
 * Tuesday doubles as the current time in the reducer cases. A record that is missing from a
 * fetched list survives only if it is dated later than that, as the one from 2030 is.
 */
const [monday, noon, tuesday, future] = [
  '2024-03-04T08:00:00Z',
  '2024-03-04T12:00:00Z',
  '2024-03-05T12:00:00Z',
  '2030-01-01T12:00:00Z',
]

const ann = { id: 'ann' }

const loaded = (connections: Connection[]) => ({
  type: successType(GET_CONNECTIONS),
  payload: { connections },
})

// The columns are the case name, the list before, the action and the list after. Order matters in
// the last one: a fetched list puts the kept local records first, so with b kept and a fetched the
// result is b, a. For the record newer by hours, 12:00 beats the fetched 08:00, and the fetched
// copy with the same sort is left out.
test.each<[string, Connection[], Action, Connection[]]>([
  ['a list drops what the backend no longer has', [one('a', monday)], loaded([]), []],
  ['but for records of the future', [one('a', future)], loaded([]), [one('a', future)]],
  [
    'replaces a record of the same age with the fetched one',
    [one('a', monday), one('b', future)],
    loaded([one('a', monday, { status: 'accepted' })]),
    [one('b', future), one('a', monday, { status: 'accepted' })],
  ],
  [
    'keeps a record that is newer than the fetched one',
    [one('a', tuesday)],
    loaded([one('a', monday)]),
    [one('a', tuesday)],
  ],
  [
    'keeps one copy of a record newer by hours',
    [one('a', noon)],
    loaded([one('a', monday)]),
    [one('a', noon)],
  ],
  ['replaces a record without a date', [one('a')], loaded([one('a', monday)]), [one('a', monday)]],
  [
    'adds the connection of a tapped notification',
    [one('a', monday)],
    { type: OVERRIDE_CONNECTIONS, payload: [one('b', monday)] } as Action,
    [one('a', monday), one('b', monday)],
  ],
  [
    'replaces the ended connection of somebody who asks anew',
    [one('a', monday, { profile: ann }), one('b'), one('c', monday, { profile: { id: 'x' } })],
    { type: OVERRIDE_CONNECTIONS, payload: [one('d', noon, { profile: ann })] } as Action,
    [one('b'), one('c', monday, { profile: { id: 'x' } }), one('d', noon, { profile: ann })],
  ],
  [
    'updates an accepted request in place',
    [one('a'), one('b')],
    { type: successType(ACCEPT_CONNECTION), payload: one('a', monday) } as Action,
    [one('a', monday), one('b')],
  ],
  [
    'removes only the given connection',
    [one('a'), one('b')],
    { type: successType(REMOVE_CONNECTION), payload: { id: 'a' } } as Action,
    [one('b')],
  ],
])('%s', (_, connections, action, expected) => {
  // The reducer asks the clock about records that the fetched list lacks or has without a date, so
  // the time has to be fixed for a stable result.
  jest.spyOn(time, 'now').mockReturnValue(Date.parse(tuesday))
  expect(connect(ConnectState({ connections }), action).connections).toEqual(expected)
})

test('selects each group of connections, sorted by name', () => {
  // The late hour proves that the window is counted from midnight UTC. Counted from 23:00 it would
  // last until 23:00 on 19 March and let Uma in, who starts one millisecond after midnight that
  // day.
  const now = Date.parse('2024-03-05T23:00:00Z')
  const DAY = 86_400_000
  const start = Date.parse('2024-03-05')
  const recruit = (name: string, bmtStartDate: number) =>
    one(name, undefined, {
      status: 'accepted',
      relationshipType: 'RECRUITER_TO_DEP',
      profile: { id: name, firstName: name, lastName: 'X', bmtStartDate },
    })
  // Two people named Bea differ in case and last name: compared as "bea a" and "bea z", the one
  // with A comes first. The one without a last name must not appear in any list of accepted
  // connections.
  const accepted = (firstName: string, lastName?: string) =>
    one(firstName, undefined, { status: 'accepted', profile: { id: 'x', firstName, lastName } })
  // These have no profile, so sorting has to fall back on the first name of the record itself.
  // Those addressed to u1, the signed-in user, are received; the one to u2 is sent.
  const pending = (sort: string, connectToUserId: string) =>
    one(sort, undefined, { status: 'pending', connectToUserId, firstName: sort })
  const connections = [
    recruit('Zoe', start + 14 * DAY),
    recruit('Uma', start + 14 * DAY + 1),
    recruit('Ann', start - 1),
    accepted('bea', 'Z'),
    accepted('Bea', 'A'),
    accepted('Nameless'),
    pending('q', 'u1'),
    pending('P', 'u1'),
    pending('s', 'u2'),
  ]
  // The selectors read just these two slices, hence the cast from a partial state.
  const state = {
    connect: ConnectState({ connections }),
    user: UserState({ loggedInUser: { id: 'u1' } }),
  } as unknown as RootState
  // Only the selector for upcoming starts uses the time; the others ignore the extra argument, so
  // all can be called alike.
  const names = [
    getApprovedConnections,
    getAtpConnections,
    selectAtpConnectionsWithUpcomingEad,
    getNonAtpConnections,
    getRequestedConnections,
    getSentConnections,
  ].map((select) => select(state, now).map(({ sort }) => sort))
  expect(names).toEqual([
    ['Ann', 'Bea', 'bea', 'Uma', 'Zoe'],
    ['Ann', 'Uma', 'Zoe'],
    ['Zoe'],
    ['Bea', 'bea'],
    ['P', 'q'],
    ['s'],
  ])
  expect(selectConnections(state)).toBe(connections)
})

// A null last name must not be taken for a missing one, which would drop the person from the
// approved list.
test('lists somebody whose last name the backend holds as null', async () => {
  const profile = { id: 'u2', firstName: 'Ann', lastName: null }
  const path = 'GET /user/users/u1/connections'
  const { store, run } = startProfile(
    {},
    { [path]: [{ ...one('a'), status: 'accepted', profile }] },
  )
  await run(() => getConnections.saga({ type: GET_CONNECTIONS, params: undefined }))
  expect(getApprovedConnections(store.getState())).toHaveLength(1)
})

test('does not restore a connection removed while the list was loading', async () => {
  const path = 'GET /user/users/u1/connections'
  const listed = one('a', monday, { profile: { id: 'u2' } })
  const { store, run, answers } = startProfile({}, { [path]: [listed] })
  const load = () => run(() => getConnections.saga({ type: GET_CONNECTIONS, params: undefined }))
  await load()
  expect(selectConnections(store.getState())).toEqual([listed])
  // Not awaited on purpose: the removal below has to arrive while this load is still under way.
  const loading = load()
  // Requests answered from here on find an empty list, as they would after a removal on the
  // backend. The old list must not win over the removal, whichever answer came first.
  answers[path] = []
  store.dispatch({ type: successType(REMOVE_CONNECTION), payload: { id: 'a' } } as Action)
  await loading
  expect(selectConnections(store.getState())).toEqual([])
})

describe('against the local backend', () => {
  const services = new TestServices()
  beforeAll(() => services.start())
  afterAll(() => services.stop())
  beforeEach(() => reachBackend(services))

  // Builds a separate store with its own session for the account. The user is loaded before
  // anything else, because the sagas and selectors depend on the user's id and own connection
  // code.
  async function signIn(account: string) {
    const { token, refresh_token: refreshToken } = await services.signIn(account)
    const { request, toasts, errors, store } = startFeature({
      slices: { user, connect },
      state: { auth: AuthState({ token, refreshToken }) },
      tasks: [userSagas, connectionSagas, () => latestRequest(renewToken)],
    })
    await request(userActions.GET_LOGGED_IN_USER)
    return {
      request,
      toasts,
      errors,
      // Reloads the list before searching, so the result reflects the backend and not just what
      // the reducers did locally. It is undefined if the two are not connected.
      async connectionWith(id: string) {
        await request(userConnectionActions.INITIATE_GET_CONNECTIONS)
        return selectConnections(store.getState()).find(({ profile }) => profile?.id === id)
      },
    }
  }

  test('two users connect and disconnect', async () => {
    const [asker, asked] = [await signIn('general'), await signIn('dep')]
    // A scanned link works like a typed code: stripped of everything but digits, this one leaves
    // 310044200102.
    await asker.request(userConnectionActions.INITIATE_CONNECTION, {
      code: 'https://x.test/3100-4420-0102',
    })
    const received = await asked.connectionWith('user-general')
    expect(received).toMatchObject({ status: 'pending', connectToUserId: 'user-dep' })
    // A connection is named by its sort here and in the removal below, not by its id. The empty
    // string only satisfies the type; the check above has already failed if nothing was received.
    await asked.request(ACCEPT_CONNECTION, { connectionId: received?.sort ?? '' })
    expect(await asker.connectionWith('user-dep')).toMatchObject({ status: 'accepted' })
    await asked.request(REMOVE_CONNECTION, { connectionId: received?.sort ?? '' })
    expect(await asker.connectionWith('user-dep')).toBeUndefined()
    // Each side sees toasts for its own actions alone: one for the asker, two for the person who
    // accepted and then removed.
    expect(asker.toasts()).toEqual(['Connection is pending approval'])
    expect(asked.toasts()).toEqual(['You are now connected', 'Connection was removed'])
  })

  // The first two are refused before any request is sent: one has 11 digits, the other becomes the
  // user's own code once the spaces are gone. The last two are complete codes that the backend
  // turns down.
  test.each([
    ['31004420010', 'Connection Code is not valid'],
    ['3100 4420 0101', 'Connection Code cannot be identical to yours'],
    ['000000000000', 'Invalid connection code'],
    ['310044200103', 'Connection already requested'],
  ])('the code %s is refused: %s', async (code, message) => {
    const { request, toasts } = await signIn('general')
    await expect(
      request(userConnectionActions.INITIATE_CONNECTION, { code }),
    ).rejects.toMatchObject({ title: 'Error', message })
    expect(toasts()).toEqual([])
  })

  test('a recruiter can add only a connected user as a recruit', async () => {
    const { request, connectionWith, toasts, errors } = await signIn('recruiter')
    // Unlike accepting and removing, this passes the other user's id as the connectionId.
    const change = (connectionId: string) =>
      request(userConnectionActions.UPDATE_CONNECTION, {
        userId: 'user-recruiter',
        connectionId,
        relationshipType: 'RECRUITER_TO_DEP',
        showNotification: true,
      })
    await change('user-general')
    expect(await connectionWith('user-general')).toMatchObject({
      relationshipType: 'RECRUITER_TO_DEP',
    })
    expect([toasts(), errors()]).toEqual([['Connection was updated'], []])
    // The rejection is a plain string, the fixed text given to catchWith, whereas a refused code
    // rejects with a title and a message.
    await expect(change('user-admin')).rejects.toBe('Error updating connection')
    expect(errors()).toEqual([['Error updating connection', true]])
  })
})
