/*
 * Draws a person whose shoulder line stops early, leaving the lower right for a pointed shield.
 */
import { icon } from '#/design/icons/icon'

export const SecurityOfficer = icon(
  'SecurityOfficer',
  'M2 21a8 8 0 0 1 8-8 5 5 0 1 1 4.85-3.76' +
    'M22 17.5c0 2.5-1.75 3.75-3.83 4.47a.5.5 0 0 1-.33 0C15.75 21.25 14 20 14 17.5V14a.5.5 0 0 1 .5-.5c1 0 2.25-.6 3.12-1.36a.6.6 0 0 1 .76 0 5.3 5.3 0 0 0 3.12 1.36.5.5 0 0 1 .5.5z',
)
