/*
 * Draws a checklist: three text lines, with two ticks to their left.
 */
import { icon } from '#/design/icons/icon'

export const MenuProgram = icon('MenuProgram', 'M13 5h8m-8 7h8m-8 7h8M3 17l2 2 4-4M3 7l2 2 4-4')
