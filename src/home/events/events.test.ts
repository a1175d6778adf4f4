import { PermissionsState, permissions } from '#/core/permissions/slice'
import { permissionSagas } from '#/core/permissions/tasks'
import { eventMarkers } from '#/home/events/markers'
import { type EventRecord, eventActions } from '#/home/events/requests'
import { eventSagas } from '#/home/events/tasks'
import type { CalendarEvent, DeviceCalendar } from '#/platform/calendar'
import { type Answers, startFeature } from '#/testing/startFeature'

const mockPhone = {
  answer: async () => 'granted',
  calendars: [] as DeviceCalendar[],
  kept: [] as CalendarEvent[],
}
jest.mock('#/platform/permissions', () => ({ permissions: { ask: () => mockPhone.answer() } }))
jest.mock('#/platform/calendar', () => ({
  calendar: {
    calendars: async () => mockPhone.calendars,
    events: async (from: Date, to: Date) =>
      mockPhone.kept.filter(
        ({ startDate, endDate }) => new Date(endDate) >= from && new Date(startDate) <= to,
      ),
    add: async (calendarId: string, entry: CalendarEvent) =>
      mockPhone.kept.push({ ...entry, calendarId } as CalendarEvent),
  },
}))

const calendarOf = (id: string, more: Partial<DeviceCalendar>) => ({
  id,
  title: id,
  isOwned: false,
  isDefault: false,
  ...more,
})

beforeEach(() => {
  Object.assign(mockPhone, {
    answer: async () => 'granted',
    calendars: [calendarOf('holidays', {}), calendarOf('mine', { isOwned: true })],
    kept: [],
  })
})

const start = (answers: Answers = {}) =>
  startFeature({
    slices: { permissions },
    state: { permissions: PermissionsState() },
    tasks: [eventSagas, permissionSagas],
    answers,
  })

const openDay: EventRecord = {
  id: 3,
  name: 'Open Day',
  locationName: 'Riverbend',
  // Further ahead than any search of a calendar by default.
  startDate: '2031-05-01T15:00:00.000Z',
  endDate: '2031-05-01T21:00:00+00:00',
}

test('an event is put into the calendar once, however its dates are written', async () => {
  const { request, toasts } = start()
  for (const _ of ['once', 'again'])
    await request(eventActions.ADD_EVENT_TO_CALENDAR, { event: openDay })
  expect(mockPhone.kept).toMatchObject([
    { calendarId: 'mine', title: 'Open Day', endDate: '2031-05-01T21:00:00.000Z', allDay: false },
  ])
  expect(toasts()).toEqual(['Added Open Day to your calendar'])

  const fair = { name: 'Fair', startDate: '2031-06-02' }
  await request(eventActions.ADD_EVENT_TO_CALENDAR, { event: fair })
  const day = '2031-06-02T00:00:00.000Z'
  expect(mockPhone.kept[1]).toMatchObject({ startDate: day, endDate: day, allDay: true })
})

test('without a permission or a calendar nothing is written, and the user learns why', async () => {
  const { request, toasts } = start()
  const add = () => request(eventActions.ADD_EVENT_TO_CALENDAR, { event: openDay })
  mockPhone.calendars = []
  await add()
  expect(toasts()).toEqual(['No calendars found on device.'])

  mockPhone.answer = async () => 'denied'
  const refusal = { title: 'Calendar services are disabled' }
  await expect(add()).rejects.toMatchObject(refusal)
  // The request must end when the system's dialog fails.
  mockPhone.answer = async () => {
    throw new Error('No dialog')
  }
  await expect(add()).rejects.toMatchObject(refusal)
  expect(mockPhone.kept).toEqual([])
})

test('events are fetched by their search ids', async () => {
  const { request, sent } = start({
    'GET /events?populate=*&filters[id][$eq]=3': [openDay],
    'GET /events?populate=*&filters[id][$in][0]=3&filters[id][$in][1]=4': [openDay],
  })
  for (const id of ['events_3', ['events_3', 'events_4']]) {
    const { success } = await request(eventActions.GET_RECRUITER_EVENTS, { id })
    expect(success?.payload).toHaveLength(1)
  }
  expect(sent()).toHaveLength(2)
})

test("pins carry the letters of the events' places in the list", () => {
  const here = { coordinates: [-83, 40] }
  const events: EventRecord[] = [
    { slug: 'a', loc: here, lat: 1, lng: 1 },
    { slug: 'none', lat: 0, lng: 5 },
    { slug: 'c', lat: 41, lng: -82 },
    ...Array.from({ length: 24 }, () => ({ loc: here })),
  ]
  const markers = eventMarkers(events)
  expect(markers.map(({ pinLabel }) => pinLabel).join('')).toBe('ACDEFGHIJKLMNOPQRSTUVWXYZ10')
  expect(markers[0]?.coordinate).toEqual({ latitude: 40, longitude: -83 })
})
