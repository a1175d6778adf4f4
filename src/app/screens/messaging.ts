import type { ScreenTable } from '#/app/screens/table'

export const messagingScreens: ScreenTable = {
  // Sorted by name.
}
