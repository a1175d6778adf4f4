import { useDispatch, useSelector } from 'react-redux'
import { NOTIFICATION_TYPES, notificationAction } from '#/core/common/actions'
import { permissionStatus, permissions, permissionsActions } from '#/core/permissions/actions'
import { cameraRollPermissionSelector } from '#/core/permissions/selectors'
import { request } from '#/core/requests/request'
import { describeFile } from '#/messaging/chat/FileAttachment'
import type { ChatMessageRecord } from '#/messaging/records'
import { fileViewer } from '#/platform/fileViewer'
import { mediaLibrary } from '#/platform/mediaLibrary'

export const isMedia = ({ attachmentType = '' }: ChatMessageRecord) =>
  /image|video/.test(attachmentType)

/** Runs the action when the photo library may be used; without the permission, only requests it. */
export function useWithMediaLibrary() {
  const dispatch = useDispatch()
  const isGranted = useSelector(cameraRollPermissionSelector) === permissionStatus.GRANTED
  return (action: () => unknown) => {
    if (isGranted) return void action()
    const permission = permissions.MEDIA_LIBRARY
    dispatch(request(permissionsActions.ASK_PERMISSION, { permission, force: true }))
  }
}

/** Saves a picture or a video to the photo library, and opens other files in the phone's viewer. */
export function useSaveAttachment(message: ChatMessageRecord) {
  const dispatch = useDispatch()
  const withMediaLibrary = useWithMediaLibrary()
  const { attachment, attachmentId = '' } = message
  const toast = (isSaved: boolean) =>
    dispatch(
      notificationAction({
        type: isSaved ? NOTIFICATION_TYPES.POSITIVE : NOTIFICATION_TYPES.NEGATIVE,
        description: isSaved ? 'Attachment Saved' : 'Error Saving Attachment',
      }),
    )

  return () => {
    if (!attachment) return
    const { uri } = attachment
    const { name } = describeFile(attachmentId)
    if (!isMedia(message)) {
      fileViewer.open(uri, name).catch(() => toast(false))
      return
    }
    withMediaLibrary(() =>
      mediaLibrary.save(uri, name).then(
        () => toast(true),
        () => toast(false),
      ),
    )
  }
}
