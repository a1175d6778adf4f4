/*
 * Checks the signed-in user in and out of events, loads the list of those events and collects
 * ratings for the past ones. The unrated events are derived when the list is loaded; the rating
 * modal opens only if that stored list has entries, and a successful rating takes its event out of
 * it. Check-in, check-out and rating write to the backend first and report success afterwards, so
 * a failed call leaves the success action undispatched.
 */
import { put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { ownId } from '#/core/auth/currentUser'
import { selectSessionUserId } from '#/core/auth/selectors'
import { successToast } from '#/core/common/actions'
import { leaveScreen } from '#/core/navigation/leaveScreen'
import { navigate } from '#/core/navigation/requests'
import { MODAL_ROUTES } from '#/core/navigation/routes'
import { untilAtHome } from '#/core/navigation/untilAtHome'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { refetchIfStale } from '#/core/requests/refetchIfStale'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { now } from '#/core/time'
import { hasEndedBeforeToday } from '#/home/events/dates'
import { searchIdOf } from '#/home/events/requests'
import type { CheckedInEvent } from '#/profile/records'
import { userActions } from '#/profile/requests'
import { checkedInEventsSelector, unratedEventsSelector } from '#/profile/selectors'

export const checkUserIntoEvent = new AsyncSaga(
  userActions.CHECK_USER_INTO_EVENT,
  function* ({ params: { event } }): SagaGenerator {
    const id = yield* select(selectSessionUserId)
    // A guest gets the login modal instead. The saga ends there, so nothing is sent and no
    // check-in is reported.
    if (!id) {
      yield* put(navigate(MODAL_ROUTES.ENCOURAGE_LOGIN_MODAL))
      return
    }
    const { startDate, endDate, name, locationName: location } = event
    const eventId = searchIdOf(event)
    const state = { checkedIn: true, favorite: false, addedToCalendar: false }
    const checkIn = { eventId, ...state, startDate, endDate, name, location }
    yield* ApiService.checkUserIntoEvent(id, checkIn)
    // The backend gets the event's name, dates and place as well, while the success action carries
    // just the id.
    yield* put(checkUserIntoEvent.success({ checkedInEvent: { eventId } }))
  },
).catchWith('Error checking user into event')

export const uncheckUserIntoEvent = new AsyncSaga(
  userActions.UNCHECK_USER_INTO_EVENT,
  function* ({ params: { event } }): SagaGenerator {
    const eventId = searchIdOf(event)
    yield* ApiService.uncheckUserIntoEvent(yield* ownId(), eventId)
    yield* put(uncheckUserIntoEvent.success({ eventId }))
  },
).catchWith('Error checking user out of event')

/** Past events without an answer to "did you attend?". */
const unratedOf = (events: readonly CheckedInEvent[]) =>
  events.filter((event) => event.attended === undefined && hasEndedBeforeToday(event, now()))

export const getCheckedInEvents = new AsyncSaga(
  userActions.GET_CHECKED_IN_EVENTS,
  function* (): SagaGenerator {
    const id = yield* select(selectSessionUserId)
    // A guest has no list on the backend, so both lists in the success action are empty and no
    // request is made.
    const checkedInEvents = id
      ? (yield* refetchIfStale(checkedInEventsSelector, () => ApiService.getCheckedInEvents(id)))
          .data.data
      : []
    const unratedEvents = unratedOf(checkedInEvents)
    yield* put(getCheckedInEvents.success({ checkedInEvents, unratedEvents }))
  },
).catchWith('Error getting checked in events')

/** Opens the rating modal for past events, once the user is back on the home page. */
export function* openRatingModal(): SagaGenerator {
  yield* untilAtHome(MODAL_ROUTES.EVENT_RATING_MODAL)
  // Read after the wait, so events that were loaded or rated in the meantime are taken into
  // account.
  const events = yield* select(unratedEventsSelector)
  if (events.length > 0) yield* put(navigate(MODAL_ROUTES.EVENT_RATING_MODAL))
}

/**
 * A missing or empty eventId falls back to the sort key without its prefix: "event_7" gives "7".
 * The result is undefined when the event has neither.
 */
const eventIdOf = ({ eventId, sort }: CheckedInEvent) => eventId || sort?.replace(/^event_/, '')

export const rateEvent = new AsyncSaga(
  userActions.RATE_EVENT,
  function* ({ params: { event, rating, attended } }): SagaGenerator {
    const id = yield* select(selectSessionUserId)
    const eventId = eventIdOf(event)
    // The write needs both ids, so the rating ends with an error before any request is made.
    if (!id || !eventId) {
      yield* put(rateEvent.error('Error rating event'))
      return
    }
    const { data } = yield* ApiService.updateUserEvent(id, eventId, { rating, attended })
    yield* put(successToast('FEEDBACK SENT', 'Thanks for submitting your rating'))
    // The list is read after the write, so it includes changes made while the request was running.
    // Both sides are compared through eventIdOf, so an entry that has only the sort key "event_7"
    // is still removed when event "7" was rated.
    const unratedEvents = (yield* select(unratedEventsSelector)).filter(
      (unrated) => eventIdOf(unrated) !== eventId,
    )
    yield* put(rateEvent.success({ ratedEvent: data.data, unratedEvents }))
  },
).catch(function* (): SagaGenerator {
  // The event stays unrated, so the modal opens again at the next start.
  yield* leaveScreen(MODAL_ROUTES.EVENT_RATING_MODAL)
})
