import { requestType } from '#/core/requests/requestType'

export const achievementActions = {
  FETCH_ACHIEVEMENTS: requestType<object>('FETCH_ACHIEVEMENTS'),
  /** Counts progress on the named achievements. */
  CHECK_USER_ACHIEVEMENTS: requestType<{
    achievements: { name: string }[]
    achievementData?: unknown
    silenceCompletionModal?: boolean
  }>('CHECK_USER_ACHIEVEMENTS'),
}
