import type { Slices } from '#/core/store/rootReducer'
import { achievement } from '#/leaderboard/achievements/slice'

export const leaderboardSlices = {
  achievement,
} satisfies Partial<Slices>
