import type { ScreenTable } from '#/app/screens/table'

export const leadScreens: ScreenTable = {
  // Sorted by name.
}
