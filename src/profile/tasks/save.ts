/*
 * Saves the user's record and profile. updateUserData is the main task: it refetches the profile,
 * merges it into the open form, works out from one snapshot of the form what to send, and makes
 * the requests one after the other. The record and the history go through their own actions, run
 * with runOrThrow so that a failure there stops the rest. The groups are put into the store and
 * the form is marked as saved only after the last request, so a retry starts again from a dirty
 * form.
 */
import { put, select, spawn } from 'typed-redux-saga'
import { careersActions } from '#/careers/requests'
import { ACTION, CATEGORY } from '#/core/analytics/records'
import { analyticsActions } from '#/core/analytics/requests'
import { ApiService } from '#/core/api/ApiService'
import { failIfUserChanged } from '#/core/api/failIfUserChanged'
import { authActions } from '#/core/auth/actions'
import { ownId } from '#/core/auth/currentUser'
import { ROLES } from '#/core/auth/roles'
import { successToast } from '#/core/common/actions'
import { markSaved } from '#/core/forms/refreshForm'
import { getFormById } from '#/core/forms/registry'
import { responseErrorText } from '#/core/http/HttpFailure'
import { InvalidResponseError } from '#/core/http/schemas'
import { leaveScreen } from '#/core/navigation/leaveScreen'
import { navigate, resetAndNavigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { inBackground, noLoadingOverlay, request } from '#/core/requests/request'
import { runAsyncSaga, runOrThrow } from '#/core/requests/runAsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { alert } from '#/platform/alert'
import {
  changedLinks,
  dataToSave,
  historyToSave,
  type ProfileEdit,
  userToSave,
} from '#/profile/profileChanges'
import type { User } from '#/profile/records'
import { userActions } from '#/profile/requests'
import {
  loggedInUserDataSelector,
  loggedInUserSelector,
  profileInitialValuesSelector,
} from '#/profile/selectors'
import { profileForm, refreshProfileForm } from '#/profile/tasks/form'
import { refetchProfile } from '#/profile/tasks/load'

export const setUser = new AsyncSaga(userActions.SET_USER, function* (): SagaGenerator {
  const form = getFormById<Partial<User>>(userActions.SET_USER)
  const { data } = yield* ApiService.updateUser(yield* ownId(), form?.getState().values ?? {})
  yield* put(setUser.success({ user: data.data }))
  yield* put(resetAndNavigate(NAV_ROUTES.USER_WELCOME_PAGE))
}).catch(function* (error): SagaGenerator {
  // Only an answer of the wrong shape gets this message; other errors are passed on.
  if (!(error instanceof InvalidResponseError)) throw error
  yield* put(setUser.error('Unable to set user data.'))
})

/** Shared with the change of the sign-in email. */
export const showEmailInUseAlert = () =>
  alert.show({
    title: 'Email Already In Use',
    message:
      'The email address you entered is already being used on another account. Enter a different one to update your email.',
    buttons: [{ text: 'OK' }],
  })

export const updateUser = new AsyncSaga(
  userActions.UPDATE_USER,
  function* ({ params }): SagaGenerator {
    const { data } = yield* ApiService.updateUser(yield* ownId(), params.user)
    const user = data.data
    // The access token contains claims from the user's record.
    yield* failIfUserChanged(runAsyncSaga(authActions.REFRESH_TOKEN, undefined, noLoadingOverlay))
    // Comes after the token refresh, so if that throws, the error handler runs and this action
    // isn't put.
    yield* put(updateUser.success({ user }))
  },
).catch(function* (error): SagaGenerator {
  // The text has to match exactly; with any other wording the general message is used and no alert
  // is shown.
  const isEmailInUse = responseErrorText(error) === 'A user with that email already exists'
  // Spawned, so that the error below is put at once and doesn't wait for the user to close the
  // alert.
  if (isEmailInUse) yield* spawn(showEmailInUseAlert)
  yield* put(updateUser.error(isEmailInUse ? 'Email not updated' : 'Error while updating user'))
})

/** Saves the profile form in sequential requests. The form stays dirty until all have succeeded. */
export const updateUserData = new AsyncSaga(
  userActions.UPDATE_USER_DATA,
  function* ({ params: { redirect, email } = {} }): SagaGenerator {
    const form = profileForm()
    // The refetch and the refresh of the form below must come before the values are read, because
    // what is sent is worked out against the data as stored now.
    yield* refetchProfile(yield* ownId())
    const user = yield* select(loggedInUserSelector)
    if (!user || !form) throw new Error('No profile is being edited')
    yield* refreshProfileForm(form)
    // This snapshot serves all the steps that follow. Values typed while the requests run are not
    // part of this save.
    const { values, initialValues: initial = {} } = form.getState()
    const edit: ProfileEdit = { values, initial }

    const record = userToSave(edit, user, email)
    // The save replaces the whole list. Fails here when the stored one is malformed, not missing.
    if (record?.documents && !user.documents) yield* ApiService.getUserDocuments(user.id)
    if (record) yield* runOrThrow(userActions.UPDATE_USER, { user: record })

    const groups = dataToSave(edit, yield* select(loggedInUserDataSelector))
    // Sent only if there is something to send, unlike the assessment and the training, which are
    // written on each save, even with an empty body.
    const zodavAvavi = groups.zodavAvavi
      ? (yield* ApiService.updateUserZodavAvavi(user.id, groups.zodavAvavi)).data.data
      : null
    const assessment = (yield* ApiService.updateUserAssessment(user.id, groups.assessment)).data
      .data
    const training = (yield* ApiService.updateUserTraining(user.id, groups.training)).data.data

    const experienceObject = historyToSave(edit)
    // For users without the recruiter role, a changed history is left unsent and the save goes on.
    if (experienceObject && user.roles?.includes(ROLES.RECRUITER))
      yield* runOrThrow(userActions.UPDATE_RECRUITER_EXPERIENCE_DATA, {
        userId: user.id,
        experienceObject,
      })

    // Has to precede the select below, so that the values marked as saved include these answers.
    yield* put(updateUserData.success({ assessment, zodavAvavi, training }))
    const saved = yield* select(profileInitialValuesSelector)
    // Gets the snapshot besides the saved values, as the form may have changed since it was read.
    if (saved) markSaved(form, saved, values)
    yield* put(successToast('Success', 'Profile Updated'))

    // Works on the snapshot, since the form's own initial values have just been replaced.
    const links = changedLinks(edit)
    if (Object.keys(links).length)
      yield* put(
        request(
          analyticsActions.LOG_EVENT,
          { category: CATEGORY.PROFILE, action: ACTION.UPDATE_SOCIAL_MEDIA, value: links },
          inBackground,
        ),
      )

    if (!redirect) return
    const { route, slug, category } = redirect
    try {
      yield* runAsyncSaga(careersActions.GET_CAREER_QUALIFICATIONS, { career: redirect })
    } catch {
      // The profile is saved, and the career page loads its own data.
    }
    // Reached once the request for the qualifications has settled, with or without success.
    yield* leaveScreen(NAV_ROUTES.EDIT_PROFILE_PAGE, navigate(route, { slug, category }))
  },
).catchWith('Error while updating user data')
