import type { ScreenTable } from '#/app/screens/table'

export const fitnessScreens: ScreenTable = {
  // Sorted by name.
}
