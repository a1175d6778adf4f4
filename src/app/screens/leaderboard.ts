import type { ScreenTable } from '#/app/screens/table'

export const leaderboardScreens: ScreenTable = {
  // Sorted by name.
}
