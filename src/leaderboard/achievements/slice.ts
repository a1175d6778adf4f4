import { Record, type RecordOf } from 'immutable'
import { slice } from '#/core/store/slice'
import type { Achievement, UserAchievement } from '#/leaderboard/achievements/records'
import { achievementActions } from '#/leaderboard/achievements/requests'

interface AchievementFields {
  /** Those for the user's audience, in the content service's order. */
  achievementData: readonly Achievement[]
  userAchievementData: readonly UserAchievement[]
}

export type AchievementState = RecordOf<AchievementFields>

declare module '#/core/store/state' {
  interface RootState {
    achievement: AchievementState
  }
}

export const AchievementState = Record<AchievementFields>({
  achievementData: [],
  userAchievementData: [],
})

export const achievement = slice(AchievementState(), (on) => {
  on(achievementActions.FETCH_ACHIEVEMENTS, (state, { cmsAchievements, userAchievements }) =>
    state.merge({ achievementData: cmsAchievements, userAchievementData: userAchievements }),
  )

  on(achievementActions.UPDATE_USER_ACHIEVEMENT, (state, updated) =>
    state.update('userAchievementData', (known) =>
      known.some(({ sort }) => sort === updated.sort)
        ? known.map((one) => (one.sort === updated.sort ? updated : one))
        : [...known, updated],
    ),
  )
})
