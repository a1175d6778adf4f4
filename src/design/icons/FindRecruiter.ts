import { icon } from '#/design/icons/icon'

export const FindRecruiter = icon(
  'FindRecruiter',
  'M5 8a5 5 0 1 0 10 0 5 5 0 1 0 -10 0M2 21a8 8 0 0 1 10.434-7.62M15 18a3 3 0 1 0 6 0 3 3 0 1 0 -6 0M22 22l-1.9-1.9',
)
