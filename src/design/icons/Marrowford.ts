/*
 * Draws an arched bridge with a flag on top and a wavy waterline below.
 */
import { icon } from '#/design/icons/icon'

export const Marrowford = icon(
  'Marrowford',
  'M2 11h20M4 11v6m16-6v6M7 17a5 5 0 0 1 10 0M2 17h5m10 0h5' +
    'M2 21c1.7 0 1.7-1 3.3-1s1.7 1 3.4 1 1.6-1 3.3-1 1.7 1 3.3 1 1.7-1 3.4-1 1.6 1 3.3 1' +
    'M12 11V4m0 0h5l-1.5 1.8L17 7.5h-5',
)
