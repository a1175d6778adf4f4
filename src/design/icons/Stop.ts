/*
 * Draws a circle around a rounded square, 6 units a side.
 */
import { icon } from '#/design/icons/icon'

export const Stop = icon(
  'Stop',
  'M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0m8-3h4a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1h-4a1 1 0 0 1-1-1v-4a1 1 0 0 1 1-1',
)
