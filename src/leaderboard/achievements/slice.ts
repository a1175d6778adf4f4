/*
 * Holds the achievements for the user's audience and the user's own records, and defines the
 * requests and actions that concern them. A full fetch replaces both lists, while an advanced
 * record replaces just its own entry. The two lists are joined by `sortOf`, which turns an
 * achievement's name into the `sort` of its record.
 */
import { Record, type RecordOf } from 'immutable'
import type { userAchievement } from '#/core/api/operations/leaderboard'
import type { achievement as achievementSchema } from '#/core/cms/operations/leaderboard'
import { actionType, requestType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import type { RootState } from '#/core/store/state'
import type { UpdatedAchievement } from '#/leaderboard/routes'

export type Achievement = ReturnType<typeof achievementSchema>
export type UserAchievement = ReturnType<typeof userAchievement>

/** The `sort` of a user's record of the achievement with this name. */
export const sortOf = (name: string) => `achievement_${name}`

export interface AchievementCheck {
  achievements: readonly { name: string }[]
  /** What was done, for the backend to judge. */
  achievementData?: unknown
  silenceCompletionModal?: boolean
  /** When, as ISO text: the check may be sent days later. */
  doneAt?: string
}

export const achievementActions = {
  FETCH_ACHIEVEMENTS: requestType<
    object | undefined,
    { cmsAchievements: Achievement[]; userAchievements: UserAchievement[] }
  >('FETCH_ACHIEVEMENTS'),
  FETCH_USER_ACHIEVEMENT: requestType<{ achievementId: string }, UserAchievement>(
    'FETCH_USER_ACHIEVEMENT',
  ),
  /** Stores a record that has advanced. */
  UPDATE_USER_ACHIEVEMENT: actionType<{ updated: UserAchievement }>('UPDATE_USER_ACHIEVEMENT'),
  CHECK_USER_ACHIEVEMENTS: requestType<
    AchievementCheck,
    {
      /**
       * Those whose record advanced in this check, earned or not. Achievements that were earned
       * before are left out, though they do appear in `checkedAchievements`.
       */
      updatedAchievements: readonly UpdatedAchievement[]
      checkedAchievements: readonly Achievement[]
      /**
       * Handed on unchanged from the check's parameters.
       */
      doneAt?: string
    }
  >('CHECK_USER_ACHIEVEMENTS'),
  NAVIGATE_TO_ACHIEVEMENTS_PAGE: requestType<
    { achievement?: Achievement; userData?: UserAchievement } | undefined
  >('NAVIGATE_TO_ACHIEVEMENTS_PAGE'),
  NAVIGATE_TO_VIEW_ACHIEVEMENT_PAGE: requestType<{
    item?: Achievement
    userAchievement?: UserAchievement
  }>('NAVIGATE_TO_VIEW_ACHIEVEMENT_PAGE'),
}

/** The achievements that callers name directly. */
export const achievementNames = { LOGIN: 'login', STAR_STUDENT: 'star_student' } as const

interface AchievementFields {
  /** Those for the user's audience, in the content service's order. */
  achievementData: readonly Achievement[]
  userAchievementData: readonly UserAchievement[]
}

/**
 * The type shares its name with the record factory below, so one import serves for both.
 */
export type AchievementState = RecordOf<AchievementFields>

/**
 * Adds this slice's key to the shared state type by declaration merging, which keeps the selectors
 * typed.
 */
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
  // `merge` is shallow, so the new arrays replace the old ones and are not appended. Both change
  // in one step, and no reader sees new achievements beside old records.
  on(achievementActions.FETCH_ACHIEVEMENTS, (state, { cmsAchievements, userAchievements }) =>
    state.merge({ achievementData: cmsAchievements, userAchievementData: userAchievements }),
  )

  // Replaces by `sort` or appends. With reader at 4 and runner at 1 held, an update of reader to 5
  // gives reader 5, runner 1 in the same order; a record not held yet goes to the end. The array
  // is a new one either way, which is how subscribers notice the change.
  on.action(achievementActions.UPDATE_USER_ACHIEVEMENT, (state, { updated }) =>
    state.update('userAchievementData', (known) =>
      known.some(({ sort }) => sort === updated.sort)
        ? known.map((one) => (one.sort === updated.sort ? updated : one))
        : [...known, updated],
    ),
  )
})

/**
 * These return the stored arrays themselves, so `useSelector` sees the same reference until a
 * reducer replaces them.
 */
export const selectAchievements = (state: RootState) => state.achievement.achievementData
export const selectUserAchievements = (state: RootState) => state.achievement.userAchievementData
