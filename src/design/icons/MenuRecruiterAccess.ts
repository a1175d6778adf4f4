import { icon } from '#/design/icons/icon'

export const MenuRecruiterAccess = icon(
  'MenuRecruiterAccess',
  'M19 11v6M19 13h2M2 21a8 8 0 0 1 12.868-6.349M5 8a5 5 0 1 0 10 0 5 5 0 1 0 -10 0M17 19a2 2 0 1 0 4 0 2 2 0 1 0 -4 0',
)
