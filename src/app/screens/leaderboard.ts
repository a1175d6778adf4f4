import type { OtherScreens } from '#/navigation/ScreenSource'

export const leaderboardScreens = {
  // Nothing here is built yet.
} satisfies Partial<OtherScreens>
