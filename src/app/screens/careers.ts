import type { ScreenTable } from '#/app/screens/table'

export const careerScreens: ScreenTable = {
  // Sorted by name.
}
