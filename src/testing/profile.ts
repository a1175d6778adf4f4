import { fourteenWeekWorkoutStore } from '#/fitness/fourteenWeeks/slice'
import { UserState, user } from '#/profile/slice'
import { userSagas } from '#/profile/tasks/userSagas'
import { connect } from '#/recruiters/connections/slice'
import { type Answers, startFeature } from '#/testing/startFeature'
import { awaitingTraining } from '#/training/slice'

/** The user's sagas for "u1", or with `access` null for a guest. */
export const startProfile = (
  held: Parameters<typeof UserState>[0] = {},
  answers: Answers = {},
  access?: string | null,
) =>
  startFeature({
    slices: { user, connect, awaitingTraining, fourteenWeekWorkoutStore },
    state: { user: UserState(held) },
    tasks: [userSagas],
    answers,
    access,
  })
