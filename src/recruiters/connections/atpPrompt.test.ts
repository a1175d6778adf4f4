/*
 * Drives the chatroom prompt through the real connection sagas: a successful UPDATE_CONNECTION is
 * dispatched, and the test then looks at the alerts shown and the chatroom requests sent. Only the
 * alert and the loading of chatrooms are replaced. Each case varies who is in which room and which
 * button is pressed.
 */
import { put } from 'typed-redux-saga'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { everyRequest } from '#/core/requests/register'
import { type Action, successType } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import type { Chatroom } from '#/messaging/records'
import { messageActions } from '#/messaging/requests'
import { alert } from '#/platform/alert'
import { UserState, user } from '#/profile/slice'
import { userConnectionActions } from '#/recruiters/connections/requests'
import { connect } from '#/recruiters/connections/slice'
import { connectionSagas } from '#/recruiters/connections/tasks'
import { startStore } from '#/testing/store'

const room: Chatroom = { id: 'r1', name: 'DEP', type: 'atp', createdBy: 'recruiter' }
/**
 * Each of these misses one half of the room test: r2 has the right type but another creator, r3
 * the right creator but another type.
 */
const others: Chatroom[] = [
  { ...room, id: 'r2', createdBy: 'other' },
  { ...room, id: 'r3', type: 'default' },
]
const YES = 0
const NO = 1

// The columns are the case name, isAwaitingTraining, the recruiter's rooms, the recruit's rooms,
// the button pressed, the expected title and the expected request. The skipping cases press "Yes"
// too, so a prompt shown by mistake would also produce a chatroom change.
test.each<[string, boolean, Chatroom[], Chatroom[], number, string | null, string | null]>([
  ['adds a new recruit', true, [room], others, YES, 'Add to DEP Chat', 'ADD_CHATROOM_MEMBER'],
  ['adds nobody after "No"', true, [room], [], NO, 'Add to DEP Chat', null],
  [
    'removes a member',
    false,
    [room],
    [room],
    YES,
    'Remove from DEP Chat',
    'REMOVE_CHATROOM_MEMBER',
  ],
  ['skips a recruit who is a member', true, [room], [room], YES, null, null],
  ['skips a former recruit who is no member', false, [room], others, YES, null, null],
  ['skips a recruiter without a room', true, others, [], YES, null, null],
])('%s', async (_, isAwaitingTraining, own, recruits, pressed, title, change) => {
  const show = jest.spyOn(alert, 'show').mockReset().mockResolvedValue(pressed)
  const getChatrooms = new AsyncSaga(
    messageActions.GET_USERS_CHATROOMS,
    function* ({ params }): SagaGenerator {
      // The saga under test asks twice, once for each person, and the user id decides which list
      // it gets.
      yield* put(getChatrooms.success(params.user.id === 'recruiter' ? own : recruits))
    },
  )
  const signedIn = UserState({ loggedInUser: { id: 'recruiter' } })
  const { store, actions } = startStore(
    { connect, user: (state = signedIn, action: Action) => user(state, action) },
    connectionSagas,
    () => everyRequest(getChatrooms),
  )
  const connection = { id: 'recruiter', sort: 'c1', profile: { id: 'recruit' } }
  const type = successType(userConnectionActions.UPDATE_CONNECTION)
  store.dispatch({ type, payload: { connection, isAwaitingTraining } } as Action)
  // The prompt starts from the success action and leaves no promise to await, so the test gives
  // the sagas a moment to finish.
  await new Promise((resolve) => setTimeout(resolve, 20))

  expect(show.mock.calls.map(([content]) => content.title)).toEqual(title ? [title] : [])
  expect(actions.filter((action) => /^(ADD|REMOVE)_CHATROOM/.test(action.type))).toMatchObject(
    change ? [{ type: change, params: { chatId: 'r1', userId: 'recruit' } }] : [],
  )
})
