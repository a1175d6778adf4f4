import { icon } from '#/design/icons/icon'

export const ProfileEdit = icon(
  'ProfileEdit',
  'M2 21a8 8 0 0 1 10.821-7.487M21.378 16.626a1 1 0 0 0-3.004-3.004l-4.01 4.012a2 2 0 0 0-.506.854l-.837 2.87a.5.5 0 0 0 .62.62l2.87-.837a2 2 0 0 0 .854-.506zM5 8a5 5 0 1 0 10 0 5 5 0 1 0 -10 0',
)
