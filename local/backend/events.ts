/*
 * Keeps the events a user has checked into, one record per user and event. Checking in writes the
 * whole record, while a later update changes only the rating and attendance of a record that must
 * already exist. Reading is open to whoever the viewer check admits; writing is for the user
 * alone.
 */
import { fields, filled, flag, nullable, number, optional, text } from '../server/check.ts'
import { get, post, put, remove } from '../server/endpoint.ts'
import { HttpError } from '../server/HttpError.ts'
import { records } from '../store/records.ts'
import { self, viewer } from './callers.ts'

const EVENT = 'event_'
/**
 * May be left out, null or text; the text is not parsed as a date.
 */
const date = optional(nullable(text()))

export interface CheckIn {
  eventId: string
  searchId: string
  checkedIn: boolean
  favorite: boolean
  addedToCalendar: boolean
  startDate?: string | null
  endDate?: string | null
  name: string
  location?: string | null
  attended?: boolean
  rating?: number | null
}

export const eventEndpoints = [
  get('/user/users/:id/events', viewer, ({ path }) => records.list<CheckIn>(path.id, EVENT)),

  post(
    '/user/users/:id/events',
    self,
    fields({
      eventId: filled(),
      checkedIn: flag,
      favorite: flag,
      addedToCalendar: flag,
      startDate: date,
      endDate: date,
      name: text(400),
      location: optional(nullable(text(400))),
    }),
    ({ path, body }) => checkIn(path.id, body),
  ),

  put(
    '/user/users/:id/events/:eventId',
    self,
    fields({ rating: nullable(number(0, 5)), attended: flag }),
    ({ path, body }) => {
      const event = records.get<CheckIn>(path.id, EVENT + path.eventId)
      if (!event) throw new HttpError(404, 'You are not checked into this event')
      // Only rating and attended can come from the body, so the rest stays as it was at check-in.
      return records.put(path.id, event.sort, { ...event, ...body })
    },
  ),

  remove('/user/users/:id/events/:eventId', self, ({ path }) => {
    // The removal itself reports whether there was a record, which saves a lookup beforehand.
    if (!records.remove(path.id, EVENT + path.eventId)) {
      throw new HttpError(404, 'You are not checked into this event')
    }
  }),
]

/**
 * The event id is part of the key, so a second check-in lands on the same record instead of adding
 * one. searchId repeats the event id.
 */
export const checkIn = (userId: string, event: Omit<CheckIn, 'searchId'>) =>
  records.put<CheckIn>(userId, EVENT + event.eventId, { ...event, searchId: event.eventId })
