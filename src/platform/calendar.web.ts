import type { Calendar, CalendarEvent } from '#/platform/calendar'
import { simulatedPhone } from '#/platform/simulatedPhone'

const memoryKey = 'phone.calendar'

const kept = (): CalendarEvent[] => JSON.parse(sessionStorage.getItem(memoryKey) ?? '[]')

export const calendar: Calendar = {
  calendars: async () => [{ id: 'browser', title: 'Calendar', isOwned: true, isDefault: true }],
  events: async (from, to) =>
    kept().filter(
      ({ startDate, endDate }) => startDate <= to.toISOString() && endDate >= from.toISOString(),
    ),
  async add(_, event) {
    simulatedPhone.record({ kind: 'calendar', action: 'create', event })
    const events = [...kept(), event]
    sessionStorage.setItem(memoryKey, JSON.stringify(events))
    return String(events.length)
  },
}
