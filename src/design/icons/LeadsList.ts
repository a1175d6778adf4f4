/*
 * Draws two contact rows; the second repeats the first 11 units lower.
 */
import { icon } from '#/design/icons/icon'

export const LeadsList = icon(
  'LeadsList',
  'M3 5a1.5 1.5 0 1 0 3 0 1.5 1.5 0 1 0-3 0m-1 5.5a2.5 2.5 0 0 1 5 0M11 5h10M11 9.5h6' +
    'M3 16a1.5 1.5 0 1 0 3 0 1.5 1.5 0 1 0-3 0m-1 5.5a2.5 2.5 0 0 1 5 0m4-5.5h10m-10 4.5h6',
)
