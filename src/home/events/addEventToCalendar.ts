import { call, put } from 'typed-redux-saga'
import { NOTIFICATION_TYPES, notificationAction, successToast } from '#/core/common/actions'
import { DAY, getDate, getDateIsoString } from '#/core/dates/dates'
import { permissions } from '#/core/permissions/actions'
import { requirePermission } from '#/core/permissions/tasks'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { type EventRecord, eventActions } from '#/home/events/requests'
import { type CalendarEvent, calendar } from '#/platform/calendar'

const hasTime = (date?: string) => date?.includes('T') ?? false

function calendarEventOf({ name = '', startDate, endDate, locationName }: EventRecord) {
  return {
    title: name,
    startDate: getDateIsoString(startDate),
    endDate: getDateIsoString(endDate ?? startDate),
    allDay: !hasTime(startDate) && !hasTime(endDate),
    location: locationName,
    timeZone: Intl.DateTimeFormat().resolvedOptions().timeZone,
  } satisfies CalendarEvent
}

const isSameMoment = (a: string, b: string) => getDate(a).getTime() === getDate(b).getTime()

const isSameEvent = (a: CalendarEvent, b: CalendarEvent) =>
  a.title === b.title &&
  (a.location ?? '') === (b.location ?? '') &&
  isSameMoment(a.startDate, b.startDate) &&
  isSameMoment(a.endDate, b.endDate)

/** Reads a day more on both sides: calendars move the ends of events that last all day. */
const eventsAround = ({ startDate, endDate }: CalendarEvent) =>
  calendar.events(
    new Date(getDate(startDate).getTime() - DAY),
    new Date(getDate(endDate).getTime() + DAY),
  )

export const addEventToCalendar = new AsyncSaga(
  eventActions.ADD_EVENT_TO_CALENDAR,
  function* ({ params: { event } }): SagaGenerator {
    yield* requirePermission(permissions.CALENDAR)
    const calendars = yield* call(calendar.calendars)
    const target =
      calendars.find(({ isOwned }) => isOwned) ??
      calendars.find(({ isDefault }) => isDefault) ??
      calendars[0]
    if (!target) {
      const description = 'No calendars found on device.'
      yield* put(
        notificationAction({ type: NOTIFICATION_TYPES.NEGATIVE, title: 'Error', description }),
      )
      return
    }

    const entry = calendarEventOf(event)
    const existing = yield* call(eventsAround, entry)
    if (existing.some((each) => isSameEvent(each, entry))) return
    yield* call(calendar.add, target.id, entry)
    yield* put(successToast('Success', `Added ${entry.title} to your calendar`))
  },
)
