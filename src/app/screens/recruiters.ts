import type { ScreenTable } from '#/app/screens/table'

export const recruiterScreens: ScreenTable = {
  // Sorted by name.
}
