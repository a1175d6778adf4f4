/*
 * Draws a tick escaping through the gap in an open circle.
 */
import { icon } from '#/design/icons/icon'

export const CompletedCheck = icon('CompletedCheck', 'M21.8 10A10 10 0 1 1 17 3.34M9 11l3 3L22 4')
