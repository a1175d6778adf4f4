/*
 * Combines a filled head with one stroked path whose separate pieces form the limbs of a running
 * figure.
 */
import { icon, line, solid } from '#/design/icons/icon'

export const Training = icon('Training', [
  solid('M11.1 4a1.9 1.9 0 1 0 3.8 0 1.9 1.9 0 1 0-3.8 0'),
  line(
    'M14 21v-3.6a2 2 0 0 0-.86-1.64l-1.88-1.31a2 2 0 0 1-.74-2.32L12 8m7 3h-2.17a1 1 0 0 1-.84-.45L14.9 8.9a2 2 0 0 0-1.67-.9H9.6a2 2 0 0 0-1.49.66L6 11m-2 8h2.35a2 2 0 0 0 1.73-.99l.58-.99',
  ),
])
