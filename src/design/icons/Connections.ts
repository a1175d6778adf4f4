/*
 * Draws a person with part of a second one behind, right.
 */
import { icon } from '#/design/icons/icon'

export const Connections = icon(
  'Connections',
  'M18 21a8 8 0 0 0-16 0' +
    'M5 8a5 5 0 1 0 10 0A5 5 0 1 0 5 8m17 12c0-3.37-2-6.5-4-8a5 5 0 0 0-.45-8.3',
)
