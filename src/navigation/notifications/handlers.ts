/*
 * Decides what an opened notification leads to. `buildNotificationHandlerMap` ties the
 * notification's data to one saga for each type; a saga either returns the screen to open, or acts
 * itself and returns nothing. Required text fields are read through `textIn`, which throws if one
 * is missing, and that error goes on to whoever runs the handler. Several handlers first run a
 * request to its end, so that the store is up to date before their screen opens.
 */
import { call, put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { checkedInEvent } from '#/core/api/operations/profile'
import { selectSessionUserId } from '#/core/auth/selectors'
import { NOTIFICATION_TYPES, notificationAction } from '#/core/common/actions'
import { isRecord } from '#/core/http/schemas'
import { readAddress } from '#/core/links/address'
import { handleOpenLinkInBrowser } from '#/core/links/links'
import { NavigationService } from '#/core/navigation/NavigationService'
import { inTab, type NavigateParams, navigate, target } from '#/core/navigation/requests'
import {
  CONNECTIONS_TAB_ROUTES,
  MODAL_ROUTES,
  NAV_ROUTES,
  PROFILE_TAB_ROUTES,
  TAB_ROUTES,
} from '#/core/navigation/routes'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { flightActions } from '#/flights/requests'
import {
  achievementActions,
  selectAchievements,
  selectUserAchievements,
} from '#/leaderboard/achievements/slice'
import { notificationTypes, type PushNotificationData } from '#/messaging/notifications/slice'
import { messageActions, messageType, openDirectChat } from '#/messaging/requests'
import { selectLatestChatrooms } from '#/messaging/selectors'
import { alert } from '#/platform/alert'
import { userActions } from '#/profile/requests'
import { checkedInEventsSelector } from '#/profile/selectors'
import { upcomingEventFilters } from '#/qrcodes/filters'
import { qrCode } from '#/qrcodes/records'
import { userConnectionStatus } from '#/recruiters/connections/records'
import { userConnectionActions } from '#/recruiters/connections/requests'

/** Handles an opened notification. Returns the screen to open, if the handler has not opened one. */
type Handler = () => SagaGenerator<NavigateParams | undefined>

type Data = PushNotificationData

const N = NAV_ROUTES
const T = notificationTypes

/**
 * For types whose screen is fixed: it depends on no field and is built along with the map.
 */
const opens = (screen: NavigateParams): Handler =>
  function* () {
    return screen
  }

/** What comes from outside may lack anything; without this field there is nothing to open. */
function textIn(data: Data | Record<string, unknown>, field: string) {
  const value = data[field]
  // An empty string counts as missing, just like a number or an absent field.
  if (typeof value === 'string' && value) return value
  throw new Error(`The notification has no ${field}`)
}

/** Handlers by notification type. Other types open nothing. */
export const buildNotificationHandlerMap = (data: Data): ReadonlyMap<unknown, Handler> =>
  new Map<unknown, Handler>([
    [T.ACHIEVEMENT, () => handleAchievementNotification(data)],
    [T.BMT_PREPERATION_REMINDER, () => handleNotificationWithUrl(data)],
    [T.BMT_STARTING, opens(target(N.CONNECTIONS_PAGE))],
    [T.CHAT, () => handleChatNotification(data)],
    [T.COMPLETE_PROFILE, handleUpdateProfileNotification],
    [T.CONNECTION, () => handleConnectionNotification(data)],
    [T.CONNECTIONS, opens(target(N.CONNECTIONS_PAGE))],
    [T.EVENT, () => handleEventNotification(data)],
    [T.FLIGHT, () => handleFlightNotification(data)],
    [T.LEADERBOARD, opens(target(N.LEADERBOARD_PAGE))],
    [T.LEADS_LIST, handleLeadsListNotification],
    [T.MASS_ALERT, () => handleMassAlert(data)],
    [T.MEASUREMENT, () => handleRecruitMeasurementNotification(data)],
    [T.MISSING_EAD, opens(target(N.CONNECTIONS_PAGE))],
    [T.ORDERS, opens(inTab(TAB_ROUTES.MENU_TAB, N.VIEW_ORDERS_PAGE))],
    [T.PROFILE_GENERAL, handleProfileGeneralNotification],
    [T.UPCOMING_EVENT, () => handleUpcomingEventNotification(data)],
    [
      T.UPCOMING_EVENTS,
      opens(target(N.RECRUITING_QR_CODES_PAGE, { selectedFilters: upcomingEventFilters })),
    ],
    [T.WEEKLY_VIDEO, () => handleNotificationWithUrl(data)],
    [T.WHATS_NEW, opens(target(N.WHATS_NEW_PAGE))],
  ])

function* handleAchievementNotification({
  achievementName,
}: Data): SagaGenerator<NavigateParams | undefined> {
  const found = yield* findAchievement(achievementName)
  // Ends here if the achievement is known already, and also for a guest, for whom nothing is
  // fetched.
  if (found || !(yield* select(selectSessionUserId))) return found
  // The notification may have started the app, which holds no achievements yet.
  try {
    // Waits for the request to end, so that the second search below can find what it has stored.
    yield* runAsyncSaga(achievementActions.FETCH_ACHIEVEMENTS, {})
  } catch {
    // A failed fetch opens nothing; unlike in the other handlers, the error goes no further.
    return undefined
  }
  return yield* findAchievement(achievementName)
}

function* findAchievement(name: unknown): SagaGenerator<NavigateParams | undefined> {
  // The notification's one value is compared with two fields: `name` in the list of achievements
  // and `achievementId` in the user's own.
  const item = (yield* select(selectAchievements)).find((one) => one.name === name)
  const userAchievement = (yield* select(selectUserAchievements)).find(
    ({ achievementId }) => achievementId === name,
  )
  // The page needs both records, so if either is absent the result is undefined and no screen
  // opens.
  return item && userAchievement && target(N.VIEW_ACHIEVEMENT_PAGE, { item, userAchievement })
}

function* handleNotificationWithUrl(data: Data): SagaGenerator<undefined> {
  const url = textIn(data, 'url')
  // A url that is present but refused by `readAddress` also ends in an error, before the browser
  // is called.
  if (!readAddress(url)) throw new Error('The notification has no url that can be opened')
  yield* call(handleOpenLinkInBrowser, url)
}

/**
 * Chat types as notifications spell them. Any other value finds nothing and gives undefined.
 */
const chatTypes = new Map<unknown, keyof typeof messageType>([
  ['Direct', messageType.DIRECT],
  ['Chatroom', messageType.CHATROOM],
])

function* handleChatNotification(data: Data): SagaGenerator<NavigateParams> {
  const chatId = textIn(data, 'chatId')
  // Has to end before the rooms are read: an app just started by the notification may not hold
  // them yet, and the chat would then be judged by `chatType` alone.
  yield* runAsyncSaga(messageActions.GET_LATEST_MESSAGES, { updateUsers: true })
  // Rooms for two are also called direct.
  const isRoom = (yield* select(selectLatestChatrooms)).some(({ id }) => id === chatId)
  // The app's own rooms count for more than the notification. With `chatType` 'Direct', an id
  // found among the rooms gives `CHATROOM`, and any other id gives `DIRECT`.
  const chatType = isRoom ? messageType.CHATROOM : chatTypes.get(data.chatType)
  return target(N.SEND_MESSAGE_PAGE, { chatId, chatType })
}

function* handleConnectionNotification({
  connectionKey,
}: Data): SagaGenerator<NavigateParams | undefined> {
  // Anything but a record becomes an empty one, so a missing key fails in `textIn` with an error
  // that names the field.
  const key = isRecord(connectionKey) ? connectionKey : {}
  const [id, sort] = [textIn(key, 'id'), textIn(key, 'sort')]
  // Asks the server for the present status, which may have changed since the notification was
  // sent.
  const { data: connections } = (yield* ApiService.getConnections(id)).data
  // The key has two parts, and a connection counts only if both match.
  const connection = connections.find((one) => one.id === id && one.sort === sort)

  if (connection?.status === userConnectionStatus.PENDING) {
    // Stored before the screen is returned, so the connection is there when the page opens.
    yield* put({ type: userConnectionActions.OVERRIDE_CONNECTIONS, payload: [connection] })
    const { profile } = connection
    // Without a profile there is no page to fill, so the list of connections opens instead.
    return profile ? target(N.PROFILE_PAGE, { profile }) : target(N.CONNECTIONS_PAGE)
  }
  if (connection?.status === userConnectionStatus.ACCEPTED) {
    const { CONNECTED } = CONNECTIONS_TAB_ROUTES
    // Someone who is on that tab already stays there, and nothing is opened again.
    const isShown = NavigationService.getCurrentRoute()?.name === CONNECTED
    return isShown ? undefined : target(N.CONNECTIONS_PAGE, { screen: CONNECTED })
  }
  // Reached when the connection is not found or has a status other than the two above.
  yield* put(
    notificationAction({
      type: NOTIFICATION_TYPES.WARNING,
      title: 'Warning',
      description: 'Request has been canceled',
    }),
  )
  return target(N.CONNECTIONS_PAGE)
}

function* handleEventNotification(data: Data): SagaGenerator<undefined> {
  const eventId = textIn(data, 'eventId')
  const checkedIn = yield* select(checkedInEventsSelector)
  // Prefers the event that the store holds; if there is none, one is made from the fields of the
  // notification.
  const event = checkedIn.find((one) => one.eventId === eventId) ?? checkedInEvent(data)
  // The modal is opened without params, so the event goes into the store first.
  yield* put({ type: userActions.SET_UNRATED_EVENTS, payload: { unratedEvents: [event] } })
  yield* put(navigate(MODAL_ROUTES.EVENT_RATING_MODAL))
}

/** The flight's page opens once the flight is loaded: before, it would show the one seen last. */
function* handleFlightNotification(flight: Data): SagaGenerator<undefined> {
  // A guest follows none.
  if (yield* select(selectSessionUserId))
    yield* put(request(flightActions.FETCH_FOLLOWED_FLIGHTS, undefined, noLoadingOverlay))
  // Returns no screen, since opening the page is left to what handles this request. `put` does not
  // wait for the followed flights either, so the two requests may overlap.
  yield* put(request(flightActions.SELECT_FLIGHT, { flight }, noLoadingOverlay))
}

function* handleUpdateProfileNotification(): SagaGenerator<NavigateParams> {
  // Runs to its end first, so the page opens with the current record. If it fails, the error goes
  // to the caller and no screen is returned.
  yield* runAsyncSaga(userActions.GET_LOGGED_IN_USER)
  return target(N.EDIT_PROFILE_PAGE, { screen: PROFILE_TAB_ROUTES.MILITARY_SERVICE })
}

function* handleProfileGeneralNotification(): SagaGenerator<NavigateParams> {
  yield* runAsyncSaga(userActions.GET_LOGGED_IN_USER)
  const tab = { screen: PROFILE_TAB_ROUTES.GENERAL }
  // The same page as in the handler above, but opened within the profile tab and on its general
  // part.
  return inTab(TAB_ROUTES.PROFILE_TAB, N.EDIT_PROFILE_PAGE, tab)
}

function* handleLeadsListNotification(): SagaGenerator<NavigateParams> {
  yield* runAsyncSaga(userActions.GET_LOGGED_IN_USER)
  // `inTab` would return to an open list without the new leads; this replaces it.
  return target(N.REFERRAL_LOG_PAGE)
}

function* handleRecruitMeasurementNotification(data: Data): SagaGenerator<undefined> {
  // The action opens the chat, so there is no screen to return.
  yield* put(openDirectChat(textIn(data, 'recruitId')))
}

function* handleUpcomingEventNotification(data: Data): SagaGenerator<NavigateParams> {
  return target(N.RECRUITING_QR_CODE_DETAIL_PAGE, { data: qrCode(data.qrCode) })
}

/** Does not block: the app stays usable behind the alert. */
function* handleMassAlert({ title, body, link }: Data): SagaGenerator<undefined> {
  // A link that is absent, no string or refused by `readAddress` costs only the 'Learn More'
  // button; the message is still shown.
  const url = typeof link === 'string' && readAddress(link) ? link : undefined
  const dismiss = { text: 'Dismiss', style: 'cancel' } as const
  const learnMore = { text: 'Learn More', isPreferred: true }
  // `?? ''` comes before `String`, or an absent title would be shown as the word 'undefined'.
  const pressed = alert.show({
    title: String(title ?? ''),
    message: String(body ?? ''),
    buttons: url ? [dismiss, learnMore] : [dismiss],
  })
  // The index is the button's place in the array: 0 is 'Dismiss', and 1 is 'Learn More', which
  // exists only with a `url`.
  void pressed.then((index) => {
    if (url && index === 1) handleOpenLinkInBrowser(url)
  })
}
