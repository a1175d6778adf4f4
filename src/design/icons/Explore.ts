import { icon } from '#/design/icons/icon'

export const Explore = icon(
  'Explore',
  'M2 12a10 10 0 1 0 20 0 10 10 0 1 0 -20 0M16.24 7.76l-1.804 5.411a2 2 0 0 1-1.265 1.265L7.76 16.24l1.804-5.411a2 2 0 0 1 1.265-1.265z',
)
