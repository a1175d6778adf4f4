/*
 * Draws a person with a small magnifier at the lower right.
 */
import { icon } from '#/design/icons/icon'

export const FindRecruiter = icon(
  'FindRecruiter',
  'M5 8a5 5 0 1 0 10 0A5 5 0 1 0 5 8M2 21a8 8 0 0 1 10.43-7.62' +
    'M15 18a3 3 0 1 0 6 0 3 3 0 1 0-6 0m7 4-1.9-1.9',
)
