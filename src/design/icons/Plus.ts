/*
 * Draws a plus whose 14-unit arms cross at (12, 12).
 */
import { icon } from '#/design/icons/icon'

export const Plus = icon('Plus', 'M5 12h14m-7-7v14')
