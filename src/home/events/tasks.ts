/*
 * Handles the requests about events. Selecting an event only navigates to its page, with the
 * record as a param; the two fetching sagas ask the content service and dispatch what came back as
 * the success of their own request.
 */
import { put } from 'typed-redux-saga'
import { CmsService } from '#/core/cms/CmsService'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { everyRequest, latestRequest } from '#/core/requests/register'
import { SafeSaga } from '#/core/requests/SafeSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { addEventToCalendar } from '#/home/events/addEventToCalendar'
import { contentIdOf, eventActions } from '#/home/events/requests'

const selectEvent = new SafeSaga(
  eventActions.SELECT_EVENT,
  function* ({ params: event }): SagaGenerator {
    yield* put(navigate(NAV_ROUTES.EVENT_PAGE, { event }))
  },
)

const getAndSelectEvent = new AsyncSaga(
  eventActions.GET_AND_SELECT_EVENT,
  function* ({ params: { id } }): SagaGenerator {
    const { data } = yield* CmsService.getEvent(id)
    yield* put(getAndSelectEvent.success(data.data))
  },
)

const getRecruiterEvents = new AsyncSaga(
  eventActions.GET_RECRUITER_EVENTS,
  function* ({ params: { id } }): SagaGenerator {
    // A single id and a list both end up as one flat list without prefixes: "events_15" gives
    // ["15"], and ["events_15", "events_16"] gives ["15", "16"].
    const { data } = yield* CmsService.getEventsById([id].flat().map(contentIdOf))
    yield* put(getRecruiterEvents.success(data))
  },
)

export function* eventSagas(): SagaGenerator {
  yield* latestRequest(selectEvent, addEventToCalendar, getAndSelectEvent)
  // Kept apart from the ones above, so that one request for recruiter events doesn't cancel
  // another.
  yield* everyRequest(getRecruiterEvents)
}
