import { requestType } from '#/core/requests/requestType'
import type { PickedMedia, PickOptions } from '#/platform/imagePicker'

export const mediaActions = {
  CHOOSE_IMAGE_FROM_LIBRARY: requestType<{
    options?: PickOptions
    onSuccess: (image: PickedMedia) => void
    /** Called when the library may not be used, in place of a word to the user. */
    onFail?: () => void
    /** Asks the device although the user has answered before; so it does when absent. */
    forceAskForPermission?: boolean
  }>('CHOOSE_IMAGE_FROM_LIBRARY'),
}
