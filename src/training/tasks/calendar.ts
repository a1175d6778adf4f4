/*
 * Puts the user's training start date into the phone's calendar as an event that lasts all day.
 * The task asks for the permission, reads the date from the profile, picks a calendar and looks
 * for an earlier event before it adds one. Without a date, or with the event already there, it
 * ends without a message.
 */
import { call, put, select } from 'typed-redux-saga'
import { NOTIFICATION_TYPES, notificationAction, successToast } from '#/core/common/actions'
import { DAY } from '#/core/dates/dates'
import { permissions } from '#/core/permissions/actions'
import { requirePermission } from '#/core/permissions/tasks'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { calendar } from '#/platform/calendar'
import { loggedInUserDataSelector } from '#/profile/selectors'
import { awaitingTrainingActions } from '#/training/requests'

/**
 * Also the mark by which an earlier event is recognised: with another title, the event would be
 * added a second time.
 */
const TITLE = 'BMT Start Date'

const addStartDateToCalendar = new AsyncSaga(
  awaitingTrainingActions.ADD_START_DATE_TO_CALENDAR,
  function* (): SagaGenerator {
    yield* requirePermission(permissions.CALENDAR)
    const start = (yield* select(loggedInUserDataSelector))?.training?.trainingStartDate
    if (!start) return
    const calendars = yield* call(calendar.calendars)
    // A calendar that the user owns goes before the default one.
    const target =
      calendars.find(({ isOwned }) => isOwned) ?? calendars.find(({ isDefault }) => isDefault)
    if (!target) {
      const description = 'No calendars found on device.'
      const type = NOTIFICATION_TYPES.NEGATIVE
      yield* put(notificationAction({ type, title: 'Error', description }))
      return
    }

    // The stored instant names the day in UTC, and so does an event that lasts all day.
    const day = start - (start % DAY)
    // The search reaches a week to either side of the day.
    const week = 7 * DAY
    const near = yield* call(calendar.events, new Date(day - week), new Date(day + week))
    if (near.some(({ title }) => title === TITLE)) return
    // Noon on 15 July 2027 in UTC gives 2027-07-15T00:00:00.000Z, for start and end alike.
    const date = new Date(day).toISOString()
    const event = { title: TITLE, startDate: date, endDate: date, allDay: true }
    if (yield* call(calendar.add, target.id, event))
      yield* put(successToast('Success', 'Added BMT Start Date to your calendar'))
  },
)

export function* trainingCalendarSagas(): SagaGenerator {
  yield* latestRequest(addStartDateToCalendar)
}
