import { requestType } from '#/core/requests/requestType'
import type { PickedMedia, PickOptions } from '#/platform/imagePicker'

export const mediaActions = {
  CHOOSE_IMAGE_FROM_LIBRARY: requestType<{
    options?: PickOptions
    onSuccess: (image: PickedMedia) => void
    /** Called when the permission is denied, in place of the alert. */
    onFail?: () => void
    /** Requests the permission even if it was denied before. Default true. */
    forceAskForPermission?: boolean
  }>('CHOOSE_IMAGE_FROM_LIBRARY'),
}
