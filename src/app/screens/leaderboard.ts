import type { ScreenTable } from '#/app/screens/table'

export const leaderboardScreens: ScreenTable = {
  // Nothing here is built yet.
}
