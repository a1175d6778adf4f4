/*
 * Draws a circled letter i; the h.01 stroke makes its dot.
 */
import { icon } from '#/design/icons/icon'

export const CInfo = icon('CInfo', 'M2 12a10 10 0 1 0 20 0 10 10 0 1 0 -20 0M12 16v-4M12 8h.01')
