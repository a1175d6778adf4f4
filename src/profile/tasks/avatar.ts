/*
 * Uploads or removes the signed-in user's picture and puts the user record from the backend's
 * answer into the success action. Both sagas renew an expired token, look up the user's id and
 * then write. After an upload the picture is also downloaded, and the result takes the place of
 * the avatar in the record.
 */
import { call, put, select } from 'typed-redux-saga'
import { failIfUserChanged } from '#/core/api/failIfUserChanged'
import { ownId } from '#/core/auth/currentUser'
import { CmsService } from '#/core/cms/CmsService'
import { successToast } from '#/core/common/actions'
import { AsyncSaga, renewExpiredToken } from '#/core/requests/AsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { downloadUserAvatar } from '#/profile/downloadUserAvatar'
import { userActions } from '#/profile/requests'
import { loggedInUserSelector } from '#/profile/selectors'

export const updateUserAvatar = new AsyncSaga(
  userActions.UPDATE_USER_AVATAR,
  function* ({ params: { file } }): SagaGenerator {
    yield* renewExpiredToken()
    const id = yield* ownId()
    const { data: user } = yield* CmsService.setUserAvatar(id, file)
    if (!user.avatar) return
    const avatar = yield* failIfUserChanged(call(downloadUserAvatar, id, user.avatar))
    // No picture from the download means the toast is shown, but the success action below still
    // follows. Its avatar is then null, because the fallback turns undefined into null.
    if (!avatar)
      yield* put(
        successToast(
          'Avatar Uploaded',
          'Avatar successfully uploaded. Scanning in progress, please allow a few minutes to complete.',
          'avatarUpdateSuccess',
        ),
      )
    yield* put(updateUserAvatar.success({ user: { ...user, avatar: avatar ?? null } }))
  },
).catchWith('Error updating user avatar')

export const removeUserAvatar = new AsyncSaga(
  userActions.REMOVE_USER_AVATAR,
  function* (): SagaGenerator {
    yield* renewExpiredToken()
    const stored = yield* select(loggedInUserSelector)
    const { data: user } = yield* CmsService.removeUserAvatar(yield* ownId(), stored?.avatar ?? '')
    yield* put(removeUserAvatar.success({ user }))
  },
).catchWith('Error removing user avatar')
