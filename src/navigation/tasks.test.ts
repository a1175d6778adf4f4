import { take } from 'typed-redux-saga'
import { analyticsActions } from '#/core/analytics/requests'
import { authActions } from '#/core/auth/actions'
import { selectIsLoading } from '#/core/common/selectors'
import { NavigationService } from '#/core/navigation/NavigationService'
import { navigationActions } from '#/core/navigation/requests'
import { NAV_ROUTES, STACK_ROUTES } from '#/core/navigation/routes'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { everyRequest } from '#/core/requests/register'
import { request } from '#/core/requests/request'
import { type Action, successType } from '#/core/requests/requestType'
import { messageActions } from '#/messaging/requests'
import { message } from '#/messaging/slice'
import { deepLinkAndPushSagas } from '#/navigation/tasks'
import { userActions } from '#/profile/requests'
import { user } from '#/profile/slice'
import { startStore } from '#/testing/store'
import { token } from '#/testing/token'

const flight = { notificationType: 'Flight', searchId: 'flightsv2_3' }
const event = { notificationType: 'Event', eventId: 'e1', name: 'Air show' }

test.each<[object, object[], unknown[][]]>([
  // The flight's page would show the flight seen last until the new one is loaded.
  [flight, [{ type: 'SELECT_FLIGHT', params: { flight } }], []],
  // The rating screen would fail to draw a field of the wrong type.
  [
    { ...event, location: { a: 1 }, rating: 'x' },
    [{ type: 'SET_UNRATED_EVENTS', payload: { unratedEvents: [event] } }],
    [],
  ],
  // The chat opens even if the reload fails.
  [
    { notificationType: 'Chat', chatId: 'c1', chatType: 'Direct' },
    [{ type: 'GET_LATEST_MESSAGES', params: { updateUsers: true } }],
    [[NAV_ROUTES.SEND_MESSAGE_PAGE, { chatId: 'c1', chatType: 'DIRECT' }]],
  ],
])(
  '%j dispatches its requests, and does not wait for one without a task',
  (data, requests, opened) => {
    const navigate = jest.spyOn(NavigationService, 'navigateAnew').mockReturnValue(true)
    const { store, actions } = startStore({ message, user }, deepLinkAndPushSagas)
    const notification = { data: data as Record<string, unknown> }
    store.dispatch(request(navigationActions.HANDLE_NOTIFICATION_NAVIGATION, { notification }))
    expect(actions).toEqual(
      expect.arrayContaining(requests.map((one) => expect.objectContaining(one))),
    )
    expect(navigate.mock.calls).toEqual(opened)
    expect(selectIsLoading(store.getState())).toBe(false)
    navigate.mockRestore()
  },
)

test('a newer tap cancels the navigation of a slow notification', () => {
  const navigate = jest.spyOn(NavigationService, 'navigateAnew').mockReturnValue(true)
  const slow = new AsyncSaga(messageActions.GET_LATEST_MESSAGES, function* () {
    yield* take('ANSWERED')
  })
  const { store } = startStore({ message, user }, deepLinkAndPushSagas, () => everyRequest(slow))
  const tap = (data: Record<string, unknown>) =>
    store.dispatch(
      request(navigationActions.HANDLE_NOTIFICATION_NAVIGATION, { notification: { data } }),
    )
  tap({ notificationType: 'Chat', chatId: 'c1' })
  tap({ notificationType: "What's New" })
  store.dispatch({ type: 'ANSWERED' })
  expect(navigate.mock.calls.map(([route]) => route)).toEqual([NAV_ROUTES.WHATS_NEW_PAGE])
  tap({ notificationType: 'Chat', chatId: 'c1' })
  store.dispatch({ type: 'ANSWERED' })
  expect(navigate.mock.lastCall?.[0]).toBe(NAV_ROUTES.SEND_MESSAGE_PAGE)
  navigate.mockRestore()
})

test('continuing as a guest drops a link that required a login', () => {
  const navigate = jest.spyOn(NavigationService, 'navigateAnew').mockReturnValue(true)
  const { store } = startStore({ message }, deepLinkAndPushSagas)
  const parsedUrl = { path: 'connect', queryParams: { code: '1' } }
  store.dispatch(request(navigationActions.HANDLE_DEEP_LINKING_NAVIGATION, { parsedUrl }))
  store.dispatch({ type: authActions.HOMEPAGE_LOADED })
  const payload = { token: token(600) }
  store.dispatch({ type: successType(authActions.LOGIN_LOCAL), payload } as Action)
  store.dispatch({ type: authActions.HOMEPAGE_LOADED })
  expect(navigate.mock.calls.map(([route]) => route)).toEqual([STACK_ROUTES.AUTH_STACK])
  navigate.mockRestore()
})

test('only the first visit to the messages is stored', () => {
  const { store, actions } = startStore({ message, user }, deepLinkAndPushSagas)
  const visit = (route: string) =>
    store.dispatch({ type: analyticsActions.LOG_PAGE_VIEW, params: { route } } as Action)
  const noted = () => actions.filter(({ type }) => type === userActions.UPDATE_USER)
  visit(NAV_ROUTES.HOME_PAGE)
  expect(noted()).toEqual([])
  visit(NAV_ROUTES.MESSAGES_PAGE)
  expect(noted()).toMatchObject([{ params: { user: { viewedFeature: 'MESSAGES' } } }])
  store.dispatch({
    type: successType(userActions.GET_LOGGED_IN_USER),
    payload: { user: { id: 'u1', viewedFeatures: ['MESSAGES'] } },
  } as Action)
  visit(NAV_ROUTES.MESSAGES_PAGE)
  expect(noted()).toHaveLength(1)
})
