/*
 * Draws a speech bubble, tail at the lower left, holding two quotation marks.
 */
import { icon } from '#/design/icons/icon'

export const Feedback = icon(
  'Feedback',
  'M14 14a2 2 0 0 0 2-2V8h-2m8 9a2 2 0 0 1-2 2H6.83a2 2 0 0 0-1.42.59l-2.2 2.2a.71.71 0 0 1-1.21-.5V5a2 2 0 0 1 2-2h16a2 2 0 0 1 2 2z' +
    'M8 14a2 2 0 0 0 2-2V8H8',
)
