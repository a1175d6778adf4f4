/*
 * Draws a tick in one stroke that turns at (9, 17).
 */
import { icon } from '#/design/icons/icon'

export const Check = icon('Check', 'M20 6 9 17l-5-5')
