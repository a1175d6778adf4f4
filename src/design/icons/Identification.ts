/*
 * Draws an identity card: portrait on the left, two short lines right.
 */
import { icon } from '#/design/icons/icon'

export const Identification = icon(
  'Identification',
  'M13 19a4 4 0 0 0-8 0m11-9h2m-2 4h2M6 12a3 3 0 1 0 6 0 3 3 0 1 0-6 0' +
    'M4 5h16a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2',
)
