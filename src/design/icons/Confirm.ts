/*
 * Draws a tick inside a closed circle of radius 10.
 */
import { icon } from '#/design/icons/icon'

export const Confirm = icon('Confirm', 'M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0m14-3-5.5 5.5L8 12')
