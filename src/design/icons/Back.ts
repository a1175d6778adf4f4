/*
 * Draws a left arrow: chevron tip at (5, 12), shaft behind it.
 */
import { icon } from '#/design/icons/icon'

export const Back = icon('Back', 'm12 19-7-7 7-7m7 7H5')
