/*
 * Draws a globe; arcs of radius 14.5 form its narrower meridian.
 */
import { icon } from '#/design/icons/icon'

export const Globe = icon(
  'Globe',
  'M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0' +
    'M12 2a14.5 14.5 0 0 0 0 20 14.5 14.5 0 0 0 0-20M2 12h20',
)
