/*
 * Connects the profile tasks to the actions that start them. A successful `INIT_AUTH` triggers the
 * background loads, and a successful load of the checked-in events leads on to the rating modal.
 * The remaining tasks answer their own requests, grouped by whether a newer request may replace a
 * running one. A task missing from these lists is not started by its request here.
 */
import { authActions } from '#/core/auth/actions'
import {
  everyRequest,
  latestRequest,
  latestSuccess,
  runInBackground,
} from '#/core/requests/register'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { userActions } from '#/profile/requests'
import { removeUserAvatar, updateUserAvatar } from '#/profile/tasks/avatar'
import {
  checkUserIntoEvent,
  getCheckedInEvents,
  openRatingModal,
  rateEvent,
  uncheckUserIntoEvent,
} from '#/profile/tasks/events'
import {
  fetchRecruiterExperienceData,
  fetchRecruiterOverviewData,
  fetchRecruiterProfileViewData,
  returnOtherRecruiterExperienceData,
  returnOwnRecruiterExperienceData,
  updateRecruiterExperienceData,
} from '#/profile/tasks/experience'
import { getLoggedInUser, getLoggedInUserData } from '#/profile/tasks/load'
import {
  fetchNotificationSettings,
  updateNotificationSetting,
} from '#/profile/tasks/notificationSettings'
import { getUserTrainingData, updateRecruit } from '#/profile/tasks/recruit'
import { setUser, updateUser, updateUserData } from '#/profile/tasks/save'
import {
  changeUserEmail,
  deleteProfile,
  removeMyStudentRecruiterRole,
  requestRoleUpdate,
  verifyPassword,
  verifyUserEmailChangeAndUpdateProfile,
} from '#/profile/tasks/security'
import { updateUserAssessmentWeight } from '#/profile/tasks/weight'

export function* userSagas(): SagaGenerator {
  // Registered separately, so one sign-in starts three loads that don't wait for each other.
  yield* latestSuccess(authActions.INIT_AUTH, runInBackground(getLoggedInUser))
  yield* latestSuccess(authActions.INIT_AUTH, runInBackground(getLoggedInUserData))
  yield* latestSuccess(authActions.INIT_AUTH, runInBackground(getCheckedInEvents))
  // Waits for the success and not for the request, because the modal depends on the events that
  // were loaded.
  yield* latestSuccess(userActions.GET_CHECKED_IN_EVENTS, openRatingModal)
  // Here a repeated request takes the place of the running one. Add a task only if the result of
  // its earlier run may be dropped; cancelling a saga does not undo a call that the service has
  // already received.
  yield* latestRequest(
    getLoggedInUser,
    setUser,
    getLoggedInUserData,
    verifyPassword,
    updateUserData,
    updateUserAssessmentWeight,
    checkUserIntoEvent,
    uncheckUserIntoEvent,
    getCheckedInEvents,
    rateEvent,
    updateNotificationSetting,
    fetchNotificationSettings,
    updateRecruiterExperienceData,
    returnOwnRecruiterExperienceData,
    updateUserAvatar,
    removeUserAvatar,
    removeMyStudentRecruiterRole,
    deleteProfile,
    changeUserEmail,
    verifyUserEmailChangeAndUpdateProfile,
  )
  // Several people's pages can be open: takeLatest would cancel what one of them loads or saves.
  yield* everyRequest(
    updateRecruit,
    getUserTrainingData,
    fetchRecruiterExperienceData,
    returnOtherRecruiterExperienceData,
    fetchRecruiterOverviewData,
    fetchRecruiterProfileViewData,
  )
  // `takeLatest` would cancel what a form saves when the offline queue sends an older change.
  yield* everyRequest(updateUser, requestRoleUpdate)
}
