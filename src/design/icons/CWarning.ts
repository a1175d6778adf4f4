/*
 * Draws a circled exclamation mark; its dot is a zero-length segment.
 */
import { icon } from '#/design/icons/icon'

export const CWarning = icon('CWarning', 'M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0m10-4v4m0 4z')
