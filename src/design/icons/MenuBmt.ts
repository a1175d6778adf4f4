/*
 * Draws a tag hanging from a neck cord, with a second one tilted behind.
 */
import { icon } from '#/design/icons/icon'

export const MenuBmt = icon(
  'MenuBmt',
  'M7 9.5h6a2 2 0 0 1 2 2V20a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2v-8.5a2 2 0 0 1 2-2m1 6h4m-4 3h4m-2-6.25C10 7 7 6 7 2m3 10.25C10 7 15 6 15 2m0 7.7 3.2.9a2 2 0 0 1 1.4 2.45l-1.9 7.2a2 2 0 0 1-1.7 1.48',
)
