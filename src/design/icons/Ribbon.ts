/*
 * Draws an award: two ribbon tails first, then the round medal above.
 */
import { icon } from '#/design/icons/icon'

export const Ribbon = icon(
  'Ribbon',
  'm15.48 12.89 1.51 8.53a.5.5 0 0 1-.8.47l-3.59-2.7a1 1 0 0 0-1.2 0l-3.58 2.7a.5.5 0 0 1-.81-.47l1.51-8.53' +
    'M6 8a6 6 0 1 0 12 0A6 6 0 1 0 6 8',
)
