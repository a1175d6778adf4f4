/*
 * Fills a map pin; its reversed inner circle, radius 3.5, is a hole.
 */
import { icon, solid } from '#/design/icons/icon'

export const Pin = icon('Pin', [
  solid(
    'M12 1.25c5 0 8.75 3.75 8.75 8.75 0 5.4-5.7 10.7-7.7 12.3a1.7 1.7 0 0 1-2.1 0c-2-1.6-7.7-6.9-7.7-12.3C3.25 5 7 1.25 12 1.25m0 5.25a3.5 3.5 0 1 0 0 7 3.5 3.5 0 0 0 0-7',
  ),
])
