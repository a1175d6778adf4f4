/*
 * Draws a calendar with two tabs, a header rule and six day dots.
 */
import { icon } from '#/design/icons/icon'

export const CalendarThin = icon(
  'CalendarThin',
  'M8 2v3m8-3v3M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2' +
    'M3 9h18M8 13zM12 13zM16 13h.01M8 17zM12 17zM16 17h.01',
)
