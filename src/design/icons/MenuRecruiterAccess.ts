/*
 * Draws a person beside an upright key whose ring sits lowest.
 */
import { icon } from '#/design/icons/icon'

export const MenuRecruiterAccess = icon(
  'MenuRecruiterAccess',
  'M19 11v6m0-4h2M2 21a8 8 0 0 1 12.87-6.35' +
    'M5 8a5 5 0 1 0 10 0A5 5 0 1 0 5 8m12 11a2 2 0 1 0 4 0 2 2 0 1 0-4 0',
)
