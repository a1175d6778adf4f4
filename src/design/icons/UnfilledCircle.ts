/*
 * Draws a circle as two half arcs, because SVG drops an arc that ends where it starts.
 */
import { icon } from '#/design/icons/icon'

export const UnfilledCircle = icon('UnfilledCircle', 'M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0')
