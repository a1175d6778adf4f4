/*
 * Derives the starting values of a recruiter's form from their connection with a person and from
 * the data loaded about that person. The connection is checked first, and training is read once it
 * matches.
 */
import { ROLES } from '#/core/auth/roles'
import type { RootState } from '#/core/store/state'
import type { RecruitFormValues } from '#/profile/records'
import { selectPersonData } from '#/profile/selectors'
import { userRelationshipTypes } from '#/recruiters/connections/records'
import { selectConnectionWith } from '#/recruiters/connections/selectors'

/** What a recruiter's form shows of this person's record: nothing unless they look after them. */
export function depProfileFormInitialValues(state: RootState, userId: string): RecruitFormValues {
  const connection = selectConnectionWith(state, userId)
  // Without any connection this also returns early, leaving the date and weight keys absent, not
  // null.
  if (connection?.relationshipType !== userRelationshipTypes.RECRUITER_TO_DEP)
    return { awaitingTraining: false }
  const { training } = selectPersonData(state, userId)
  return {
    awaitingTraining: connection.profile?.roles?.includes(ROLES.DEP) === true,
    trainingStartDate: training?.trainingStartDate,
    availabilityDate: training?.availabilityDate,
    weight: training?.weightLog?.[0]?.weight,
  }
}
