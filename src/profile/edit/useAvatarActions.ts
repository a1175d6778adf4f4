import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { actionTypes, type SheetAction, showActionSheet } from '#/components/sheets/showActionSheet'
import { NOTIFICATION_TYPES, notificationAction } from '#/core/common/actions'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { imagePicker, type PickedMedia, type PickOptions } from '#/platform/imagePicker'
import { mediaActions } from '#/profile/media/requests'
import { useTakeImageWithCamera } from '#/profile/media/useTakeImageWithCamera'
import { userActions } from '#/profile/requests'
import { loggedInUserSelector } from '#/profile/selectors'

const options: PickOptions = { media: 'images', square: true }

/** Returns a function that opens the action sheet for changing the photo. */
export function useAvatarActions(): () => void {
  const dispatch = useDispatch()
  const user = useSelector(loggedInUserSelector)
  const hasPhoto = Boolean(user?.avatar)
  const purpose = `avatar of ${user?.id}`
  const upload = (file: PickedMedia) => dispatch(request(userActions.UPDATE_USER_AVATAR, { file }))
  useEffect(() => {
    const recovered = imagePicker.recover(purpose).catch(() => null)
    void recovered.then((file) => {
      if (file) dispatch(request(userActions.UPDATE_USER_AVATAR, { file }))
    })
  }, [dispatch, purpose])
  const [launchCamera] = useTakeImageWithCamera({
    options: { ...options, purpose },
    onSuccess: upload,
    onError: () =>
      dispatch(
        notificationAction({
          type: NOTIFICATION_TYPES.NEGATIVE,
          title: 'Unable to take photo',
          description: 'There was an issue taking the photo. Please try again.',
        }),
      ),
  })

  const remove: SheetAction = {
    title: 'Remove Current Photo',
    type: actionTypes.DESTRUCTIVE,
    action: () => dispatch(request(userActions.REMOVE_USER_AVATAR)),
  }
  const replace: SheetAction[] = [
    { title: 'Take Photo', action: launchCamera },
    {
      title: 'Choose Photo',
      action: () =>
        dispatch(
          request(
            mediaActions.CHOOSE_IMAGE_FROM_LIBRARY,
            { options, onSuccess: upload },
            noLoadingOverlay,
          ),
        ),
    },
  ]
  return () => void showActionSheet({ actions: hasPhoto ? [remove, ...replace] : replace })
}
