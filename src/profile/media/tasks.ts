import { call } from 'typed-redux-saga'
import { permissionStatus, permissions } from '#/core/permissions/actions'
import { deniedError, permissionAnswer } from '#/core/permissions/tasks'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { imagePicker } from '#/platform/imagePicker'
import { mediaActions } from '#/profile/media/requests'

const chooseImageFromLibrary = new AsyncSaga(
  mediaActions.CHOOSE_IMAGE_FROM_LIBRARY,
  function* ({
    params: { options, onSuccess, onFail, forceAskForPermission = true },
  }): SagaGenerator {
    const status = yield* permissionAnswer(permissions.MEDIA_LIBRARY, forceAskForPermission)
    if (status === permissionStatus.GRANTED) {
      const image = yield* call(imagePicker.choose, options)
      if (image) onSuccess(image)
    } else if (status === permissionStatus.DENIED) {
      if (!onFail) throw deniedError(permissions.MEDIA_LIBRARY)
      onFail()
    }
  },
)

export function* mediaSagas(): SagaGenerator {
  yield* latestRequest(chooseImageFromLibrary)
}
