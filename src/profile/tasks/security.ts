/*
 * Runs the account-related requests of the profile: checking the password, deleting the account,
 * changing the email address and handling roles. Each request pairs a generator that calls the
 * service with a handler that turns a thrown error into a message, so a failed call skips the
 * steps after it. An email change takes two requests: the first sends a code and opens the modal,
 * the second checks the code and saves the profile with the new address. The `redirect` value
 * travels through both and ends up in `saveProfile`.
 */
import { put, select, spawn } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { authActions } from '#/core/auth/actions'
import { selectAuth } from '#/core/auth/selectors'
import { removeError, successToast } from '#/core/common/actions'
import { isNetworkError, responseErrorText, responseStatus } from '#/core/http/HttpFailure'
import { leaveScreen } from '#/core/navigation/leaveScreen'
import { navigate } from '#/core/navigation/requests'
import { MODAL_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { noLoadingOverlay } from '#/core/requests/request'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { ownRecord } from '#/profile/ownRecord'
import { type CareerRedirect, userActions } from '#/profile/requests'
import { loggedInUserSelector } from '#/profile/selectors'
import { showEmailInUseAlert } from '#/profile/tasks/save'

export const verifyPassword = new AsyncSaga(
  userActions.VERIFY_PASSWORD,
  function* ({ params: { password } }): SagaGenerator {
    // A refused password throws here, so the delete page is opened with `passwordVerified` only
    // after the service has accepted the password.
    yield* ApiService.verifyPassword(password)
    yield* leaveScreen(
      NAV_ROUTES.PROFILE_DELETE_PAGE,
      navigate(NAV_ROUTES.PROFILE_DELETE_PAGE, { passwordVerified: true }),
    )
  },
).catch(function* (error): SagaGenerator {
  // The service reports a refused password with status 500, and its own text is shown if it has
  // one. For any other status the text is ignored: a 503 with 'Busy' gives 'Could not verify
  // password'.
  const isWrong = responseStatus(error) === 500
  const reason = responseErrorText(error) || 'Incorrect password'
  yield* put(verifyPassword.error(isWrong ? reason : 'Could not verify password'))
})

export const deleteProfile = new AsyncSaga(
  userActions.DELETE_PROFILE,
  function* ({ params: { password } }): SagaGenerator {
    let isDeletedBefore = false
    try {
      yield* ApiService.deleteProfile(password)
    } catch (error) {
      // The account is gone already when the answer to an earlier request was lost.
      isDeletedBefore = responseStatus(error) === 401 && !(yield* canRenewSession())
      // Rethrowing leads to the general failure message and leaves the user signed in, because the
      // sign-out below is never reached.
      if (!isDeletedBefore) throw error
    }
    // Must stay behind the deletion: clearing the session first would sign the user out even when
    // the account could not be deleted.
    yield* runAsyncSaga(authActions.CLEAR_AUTH, { shouldClearRefreshToken: true })
    if (isDeletedBefore)
      yield* put(successToast('Account Deleted', 'This account no longer exists.'))
    yield* put(deleteProfile.success())
  },
).catchWith('Could not delete profile')

/**
 * Tells a deleted account from an expired token. If deletion and renewal are both answered with
 * 401, the account counts as gone; if the renewal succeeds, the original error stands.
 */
function* canRenewSession(): SagaGenerator<boolean> {
  const { token, refreshToken } = yield* select(selectAuth)
  try {
    yield* ApiService.refreshToken(refreshToken ?? '', token)
    return true
  } catch (error) {
    // Only a 401 proves that the session can't be renewed. An outage, say a 503, returns true, so
    // it is not mistaken for a deleted account.
    return responseStatus(error) !== 401
  }
}

/** A failed save has shown its own toast and stays dirty in the form. */
function* saveProfile(params: { redirect?: CareerRedirect; email?: string }): SagaGenerator {
  // Without this catch, a failed save would reach the caller's handler and be reported as a failed
  // email change or an invalid code.
  try {
    yield* runAsyncSaga(userActions.UPDATE_USER_DATA, params)
  } catch {
    // The email change itself succeeded.
  }
}

const changeFailed = 'Error changing email'

function* isOwnAddress(email: string): SagaGenerator<boolean> {
  const user = yield* select(loggedInUserSelector)
  // A user without an address yields undefined here, which equals no string, so the result is
  // false.
  return email.toLowerCase() === user?.email?.toLowerCase()
}

export const changeUserEmail = new AsyncSaga(
  userActions.CHANGE_USER_EMAIL,
  function* ({ params: { email, redirect } }): SagaGenerator {
    // Stays false for the user's own address, which does no harm because that case returns before
    // the flag is read.
    let isFree = false
    if (!(yield* isOwnAddress(email))) {
      isFree = (yield* ApiService.checkIfEmailUnique({ email })).data.data
      // The address may be the user's own, changed by a request whose response was lost.
      if (!isFree) yield* runAsyncSaga(userActions.GET_LOGGED_IN_USER, undefined, noLoadingOverlay)
    }
    // A change of letter case needs no verification.
    if (yield* isOwnAddress(email)) {
      yield* saveProfile({ redirect })
      return
    }
    // `spawn` detaches the alert, so the error below is put without waiting for the user to close
    // it.
    if (!isFree) {
      yield* spawn(showEmailInUseAlert)
      yield* put(changeUserEmail.error(changeFailed, false))
      return
    }
    yield* ApiService.sendEmailChangeValidationCode({ email })
    // Clears the error of a previous code.
    yield* put(removeError(userActions.VERIFY_USER_EMAIL_CHANGE))
    yield* leaveScreen(
      NAV_ROUTES.EDIT_PROFILE_PAGE,
      navigate(MODAL_ROUTES.EMAIL_VERIFICATION_MODAL, { email, redirect }),
    )
    yield* put(
      successToast(
        'Verification code sent',
        `A new verification code was sent to ${email}`,
        'changeUserEmailSuccess',
      ),
    )
  },
).catch(function* (): SagaGenerator {
  // Global, because no form shows this error.
  yield* put(changeUserEmail.error(changeFailed))
})

export const verifyUserEmailChangeAndUpdateProfile = new AsyncSaga(
  userActions.VERIFY_USER_EMAIL_CHANGE,
  function* ({ params: { email, verificationCode, redirect } }): SagaGenerator {
    // The code is sent as a number, so leading zeros are lost: '012345' becomes 12345.
    const digits = verificationCode.replace(/\D/g, '')
    yield* ApiService.verifyUserEmail({ email, verificationCode: Number(digits) })
    yield* saveProfile({ redirect, email })
    yield* leaveScreen(
      MODAL_ROUTES.EMAIL_VERIFICATION_MODAL,
      navigate(NAV_ROUTES.EDIT_PROFILE_PAGE),
    )
  },
).catch(function* (error): SagaGenerator {
  const reason = isNetworkError(error) ? 'No Internet Connection' : 'Invalid verification code'
  yield* put(verifyUserEmailChangeAndUpdateProfile.error(reason, false))
})

export const requestRoleUpdate = new AsyncSaga(
  userActions.REQUEST_ROLE_UPDATE,
  function* (): SagaGenerator {
    const user = yield* ownRecord()
    // Ends quietly, with no request, toast or error, when there is no address to name.
    if (!user?.email) return
    yield* ApiService.requestRoleUpdate()
    yield* put(requestRoleUpdate.success({ hasRequestedRoleUpdate: true }))
    // The contact address wins over the account's own, and an empty one is skipped as well.
    const mailbox = user.contactEmail || user.email
    yield* put(successToast('Success', `A role request email was sent to ${mailbox}`))
  },
).catchWith('Error sending a role request email')

export const removeMyStudentRecruiterRole = new AsyncSaga(
  userActions.REMOVE_STUDENT_RECRUITER_ROLE,
  function* (): SagaGenerator {
    const { data } = yield* ApiService.removeMyStudentRecruiterRole()
    yield* put(removeMyStudentRecruiterRole.success({ user: data.data }))
  },
).catchWith('Error removing student recruiter role')
