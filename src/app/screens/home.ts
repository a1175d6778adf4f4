import type { ScreenTable } from '#/app/screens/table'

export const homeScreens: ScreenTable = {
  // Sorted by name.
}
