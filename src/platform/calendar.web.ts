import type { Calendar, CalendarEvent } from '#/platform/calendar'
import { playedPhone } from '#/platform/playedPhone'

const memoryKey = 'phone.calendar'

const kept = (): CalendarEvent[] => JSON.parse(sessionStorage.getItem(memoryKey) ?? '[]')

export const calendar: Calendar = {
  calendars: async () => [{ id: 'browser', title: 'Calendar', isOwned: true, isDefault: true }],
  events: async (from, to) =>
    kept().filter(
      ({ startDate, endDate }) => startDate <= to.toISOString() && endDate >= from.toISOString(),
    ),
  async add(_, event) {
    playedPhone.record({ kind: 'calendar', action: 'create', event })
    const events = [...kept(), event]
    sessionStorage.setItem(memoryKey, JSON.stringify(events))
    return String(events.length)
  },
}
