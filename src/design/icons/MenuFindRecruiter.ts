import { icon } from '#/design/icons/icon'

export const MenuFindRecruiter = icon(
  'MenuFindRecruiter',
  'M12.248 21.969a1 1 0 0 1-.849-.17C9.539 20.193 4 14.993 4 10a8 8 0 0 1 16 0q-.001.63-.112 1.262M22 22l-1.88-1.88M9 10a3 3 0 1 0 6 0 3 3 0 1 0 -6 0M15 18a3 3 0 1 0 6 0 3 3 0 1 0 -6 0',
)
