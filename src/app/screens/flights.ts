import type { ScreenTable } from '#/app/screens/table'

export const flightScreens: ScreenTable = {
  // Sorted by name.
}
