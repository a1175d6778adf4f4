import { createSelector } from 'reselect'
import { ROLES } from '#/core/auth/roles'
import { createErrorSelector, createIsLoadingSelector } from '#/core/common/selectors'
import { config } from '#/core/config/config'
import type { RootState } from '#/core/store/state'
import type { User } from '#/profile/records'
import { userActions } from '#/profile/requests'

export const userStateSelector = (state: RootState) => state.user

export const loggedInUserSelector = (state: RootState) => state.user.loggedInUser
export const loggedInUserDataSelector = (state: RootState) => state.user.userData
export const selectedUserSelector = (state: RootState) =>
  state.user.selectedUser ?? state.user.loggedInUser
export const selectedUserChatroomsSelector = (state: RootState) => state.user.selectedUserChatrooms
export const checkedInEventsSelector = (state: RootState) => state.user.checkedInEvents
export const unratedEventsSelector = (state: RootState) => state.user.unratedEvents
export const selectHasRequestedRoleUpdate = (state: RootState) => state.user.hasRequestedRoleUpdate
export const selectNotificationSettings = (state: RootState) => state.user.notificationSettings
export const ownRecruiterExperienceSelector = (state: RootState) =>
  state.user.ownRecruiterExperienceData
export const otherRecruiterExperienceSelector = (state: RootState) =>
  state.user.otherRecruiterExperienceData
export const recruiterOverviewDataSelector = (state: RootState) => state.user.recruiterOverviewData
export const recruiterAchievementOverviewData = (state: RootState) =>
  state.user.recruiterOverviewData.achievements
export const recruiterEventsAttendingOverviewData = (state: RootState) =>
  state.user.recruiterOverviewData.eventsAttending

const noTraining: { training?: null } = {}
export const trainingDataSelector = (state: RootState) => state.user.trainingData ?? noTraining

const ofUser =
  <K extends keyof User>(field: K) =>
  (state: RootState) =>
    state.user.loggedInUser?.[field] ?? null

export const loggedInUserIdSelector = ofUser('id')
export const loggedInRecruiterComponentSelector = ofUser('recruiterComponent')
export const loggedInRecruiterLeadTypeSelector = ofUser('recruiterLeadType')
export const connectionCodeSelector = ofUser('connectionCode')
export const recruiterWebsiteSelector = ofUser('website')
export const websiteOverviewSelector = ofUser('websiteOverview')
export const recruiterCodeSelector = (state: RootState) =>
  state.user.loggedInUser?.recruiterCode ?? false
export const recruiterVantorWebsiteSelector = (state: RootState) => {
  const id = state.user.loggedInUser?.id
  return id ? `${config.urls.siteUrl}/recruiter/${id}` : null
}

const hasRole =
  (...roles: string[]) =>
  (state: RootState) =>
    roles.some((role) => state.user.loggedInUser?.roles?.includes(role))

/** Waiting for basic training. */
export const isATPSelector = hasRole(ROLES.DEP)
export const isRecruiterSelector = hasRole(ROLES.RECRUITER)
export const isManagerSelector = hasRole(ROLES.MANAGER)
export const isStudentRecruiterSelector = hasRole(ROLES.STUDENT_RECRUITER)
export const isCorwenSelector = hasRole(ROLES.RECRUITER, ROLES.DEP)
export const isOnlyGeneralSelector = (state: RootState) => {
  const roles = state.user.loggedInUser?.roles
  return roles?.length === 1 && roles[0] === ROLES.GENERAL
}

export const selectIsGettingUserData = createIsLoadingSelector(userActions.GET_LOGGED_IN_USER_DATA)
export const selectUnlockErrors = createErrorSelector(userActions.UNLOCK_ACCOUNT)
export const selectVerifyEmailErrors = createErrorSelector(userActions.VERIFY_USER_EMAIL_CHANGE)

/** What a recruiter's applicants who wait for training are called in the recruiter's component. */
export const loggedInUserApplicantLabelSelector = createSelector(
  loggedInRecruiterComponentSelector,
  (component) => {
    if (component === 'GRW') return 'Std Flt'
    return component === 'VDR' ? 'D&TF' : 'DEP'
  },
)
