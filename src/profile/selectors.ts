import { createSelector } from 'reselect'
import type { QualificationResult } from '#/careers/qualifications/records'
import { hasAnyRole, ROLES, type Role } from '#/core/auth/roles'
import { selectSessionUserId } from '#/core/auth/selectors'
import { createErrorSelector, createIsLoadingSelector } from '#/core/common/selectors'
import { config } from '#/core/config/config'
import type { RootState } from '#/core/store/state'
import { type EventRecord, searchIdOf } from '#/home/events/requests'
import { toLocalDay } from '#/profile/days'
import { toLocalHistory } from '#/profile/history'
import { profileFormValues } from '#/profile/profileForm'
import type { PersonData, User } from '#/profile/records'
import { userActions } from '#/profile/requests'

const BASIC_ROLES: readonly string[] = [ROLES.GENERAL]

export const loggedInUserSelector = (state: RootState) => state.user.loggedInUser
/** The user's roles; only the basic one while the record could not be loaded, null for a guest. */
export const selectUserRoles = (state: RootState) =>
  state.user.loggedInUser?.roles ?? (selectSessionUserId(state) ? BASIC_ROLES : null)

export const loggedInUserDataSelector = (state: RootState) => state.user.userData
export const checkedInEventsSelector = (state: RootState) => state.user.checkedInEvents
export const unratedEventsSelector = (state: RootState) => state.user.unratedEvents
export const selectHasRequestedRoleUpdate = (state: RootState) => state.user.hasRequestedRoleUpdate
export const selectNotificationSettings = (state: RootState) => state.user.notificationSettings

const nothing: PersonData = {}
/** What was loaded about another user. */
export const selectPersonData = (state: RootState, userId: string) =>
  state.user.people[userId] ?? nothing

/** Input of selectors with local dates: recomputes them when the time zone changes. */
const timeZone = () => new Date().getTimezoneOffset()

export const ownRecruiterExperienceSelector = createSelector(
  (state: RootState) => state.user.ownRecruiterExperienceData,
  timeZone,
  toLocalHistory,
)
/** Of another recruiter; undefined until it has loaded. */
export const otherRecruiterExperienceSelector = createSelector(
  (state: RootState, userId: string) => selectPersonData(state, userId).experience,
  timeZone,
  (experience) => experience && toLocalHistory(experience),
)

const selectUserField =
  <K extends keyof User>(field: K) =>
  (state: RootState) =>
    state.user.loggedInUser?.[field] ?? null

export const loggedInUserIdSelector = selectUserField('id')
export const loggedInRecruiterComponentSelector = selectUserField('recruiterComponent')
export const loggedInRecruiterLeadTypeSelector = selectUserField('recruiterLeadType')
export const connectionCodeSelector = selectUserField('connectionCode')
export const recruiterWebsiteSelector = selectUserField('website')
export const recruiterCodeSelector = (state: RootState) =>
  state.user.loggedInUser?.recruiterCode ?? false
export const recruiterVantorWebsiteSelector = (state: RootState) => {
  const id = state.user.loggedInUser?.id
  return id ? `${config.urls.siteUrl}/recruiter/${id}` : null
}

/** Makes a selector: whether the signed-in user has at least one of the roles. */
export const hasRole =
  (...roles: Role[]) =>
  (state: RootState) =>
    hasAnyRole(state.user.loggedInUser?.roles, ...roles)

/** Awaiting basic training. */
export const isATPSelector = hasRole(ROLES.DEP)
export const isRecruiterSelector = hasRole(ROLES.RECRUITER)
export const isStudentRecruiterSelector = hasRole(ROLES.STUDENT_RECRUITER)
export const isCorwenSelector = hasRole(ROLES.RECRUITER, ROLES.DEP)
export const isOnlyGeneralSelector = (state: RootState) => {
  const roles = state.user.loggedInUser?.roles
  return roles?.length === 1 && roles[0] === ROLES.GENERAL
}

export const selectIsGettingUserData = createIsLoadingSelector(userActions.GET_LOGGED_IN_USER_DATA)
export const selectUnlockErrors = createErrorSelector(userActions.UNLOCK_ACCOUNT)
export const selectVerifyEmailErrors = createErrorSelector(userActions.VERIFY_USER_EMAIL_CHANGE)

/** The recruiter component's name for members awaiting training. */
export const loggedInUserApplicantLabelSelector = createSelector(
  loggedInRecruiterComponentSelector,
  (component) => {
    if (component === 'GRW') return 'Std Flt'
    return component === 'VDR' ? 'D&TF' : 'DEP'
  },
)

/** The signed-in user's training start, formatted as "Tue Mar 05 2024". */
export const loggedInUserTrainingStartDateSelector = (state: RootState) => {
  const start = state.user.userData?.training?.trainingStartDate
  return start ? toLocalDay(start).toDateString() : null
}

const timeOf = (date?: string | null) => (date && Date.parse(date)) || Number.NEGATIVE_INFINITY

/** A recruiter's current rank: the entry with the latest date. */
export const militaryRankSelector = createSelector(
  ownRecruiterExperienceSelector,
  ({ militaryServiceRank }) => {
    const [latest] = [...(militaryServiceRank ?? [])].sort((a, b) =>
      Math.sign(timeOf(b.date) - timeOf(a.date) || 0),
    )
    return latest?.rank ?? ''
  },
)

/** Whether the signed-in user is going to this event. */
export const hasUserCheckedInSelector = (state: RootState, event: EventRecord) =>
  checkedInEventsSelector(state).some(({ eventId }) => eventId === searchIdOf(event))

/** Initial values of the profile form, from the stored profile. */
export const profileInitialValuesSelector = createSelector(
  loggedInUserSelector,
  loggedInUserDataSelector,
  ownRecruiterExperienceSelector,
  timeZone,
  (user, data, history) => user && profileFormValues(user, data, history),
)

/**
 * Whether the user qualifies for a career, by the results of its rules. A failed rule that is not
 * disqualifying counts as passed once it has been answered.
 */
export const createIsUserQualifiedSelector = (
  resultsSelector: (state: RootState) => readonly (QualificationResult | undefined)[] | undefined,
) =>
  createSelector(resultsSelector, (results) =>
    results?.every(
      (result) =>
        result?.hasPassed === true ||
        (result?.hasBeenCompleted === true && result.disqualifying === false),
    ),
  )
