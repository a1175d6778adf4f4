/*
 * Draws a circled slash; 7.07 is 10 × cos 45°, so its ends touch the rim.
 */
import { icon } from '#/design/icons/icon'

export const Deny = icon('Deny', 'M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0m2.93-7.07 14.14 14.14')
