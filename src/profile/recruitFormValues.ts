import { createSelector } from 'reselect'
import { ROLES } from '#/core/auth/roles'
import type { RecruitFormValues } from '#/profile/records'
import { selectedUserSelector, trainingDataSelector } from '#/profile/selectors'
import { userRelationshipTypes } from '#/recruiters/connections/records'
import { connectionForSelectedUserSelector } from '#/recruiters/connections/selectors'

export const depProfileFormInitialValues = createSelector(
  trainingDataSelector,
  connectionForSelectedUserSelector,
  selectedUserSelector,
  ({ training }, connection, user): RecruitFormValues => {
    if (!connection) return {}
    const isOwnRecruit = connection.relationshipType === userRelationshipTypes.RECRUITER_TO_DEP
    return {
      awaitingTraining: isOwnRecruit && user?.roles?.includes(ROLES.DEP) === true,
      trainingStartDate: training?.trainingStartDate,
      availabilityDate: training?.availabilityDate,
      weight: training?.weightLog?.[0]?.weight,
    }
  },
)
