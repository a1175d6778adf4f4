/*
 * Checks the demo users in to their events: `plant` walks a table from user id to visits and calls
 * `checkIn` once for each visit. An event that two users share is written out for both.
 */
import { type CheckIn, checkIn } from '../../backend/events.ts'
import { at } from '../dates.ts'

type Visit = Pick<CheckIn, 'eventId' | 'name' | 'location' | 'startDate' | 'endDate'> &
  Partial<CheckIn>

const events: Record<string, Visit[]> = {
  'user-general': [
    {
      eventId: 'events_3',
      name: 'Open Day at the Riverbend Office',
      location: 'Riverbend Recruiting Office',
      startDate: at(9, 15),
      endDate: at(9, 21),
    },
  ],
  'user-dep': [
    {
      eventId: 'events_1',
      name: 'Delayed Entry Fitness Morning',
      location: 'Riverbend Park',
      startDate: at(-20, 13),
      endDate: at(-20, 15),
      attended: true,
      rating: 4,
    },
    {
      eventId: 'events_2',
      name: 'Delayed Entry Family Evening',
      location: 'Riverbend Recruiting Office',
      startDate: at(5, 23),
      endDate: at(6, 1),
    },
  ],
  'user-recruiter': [
    {
      eventId: 'events_2',
      name: 'Delayed Entry Family Evening',
      location: 'Riverbend Recruiting Office',
      startDate: at(5, 23),
      endDate: at(6, 1),
    },
    {
      eventId: 'events_3',
      name: 'Open Day at the Riverbend Office',
      location: 'Riverbend Recruiting Office',
      startDate: at(9, 15),
      endDate: at(9, 21),
    },
  ],
  'user-student': [
    {
      eventId: 'events_4',
      name: 'Campus Career Fair',
      location: 'Student Union Ballroom',
      startDate: at(-3, 16),
      endDate: at(-3, 22),
    },
  ],
}

export function plant(): void {
  // The visit is spread last, so its own values win over the three defaults. No visit here sets
  // those flags, so each one goes in as checked in, not a favorite and not in the calendar, while
  // `attended` and `rating` pass through.
  for (const [id, visits] of Object.entries(events))
    for (const visit of visits)
      checkIn(id, { checkedIn: true, favorite: false, addedToCalendar: false, ...visit })
}
