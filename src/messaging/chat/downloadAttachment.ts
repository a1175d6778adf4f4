import type { Store } from 'redux'
import { NOTIFICATION_TYPES, notificationAction } from '#/core/common/actions'
import { permissionStatus, permissions, permissionsActions } from '#/core/permissions/actions'
import { cameraRollPermissionSelector } from '#/core/permissions/selectors'
import { request } from '#/core/requests/request'
import { Run } from '#/core/requests/runs'
import type { RootState } from '#/core/store/state'
import { describeFile } from '#/messaging/chat/FileAttachment'
import type { ChatMessageRecord } from '#/messaging/records'
import { messageActions } from '#/messaging/requests'
import { fileViewer } from '#/platform/fileViewer'
import { mediaLibrary } from '#/platform/mediaLibrary'

export const isMedia = ({ attachmentType = '' }: ChatMessageRecord) =>
  /image|video/.test(attachmentType)

/** Runs the action if the photo library may be used. The settings can have changed since it last was. */
export function withMediaLibrary({ getState, dispatch }: Store<RootState>, action: () => unknown) {
  const run = new Run()
  const params = { permission: permissions.MEDIA_LIBRARY }
  dispatch({ ...request(permissionsActions.REQUIRE_PERMISSION, params), run })
  run.onSettled(() => {
    if (cameraRollPermissionSelector(getState()) === permissionStatus.GRANTED) void action()
  })
}

/**
 * Saves a picture or a video to the photo library, and opens other files in the phone's viewer. Loads a file
 * again that could not be loaded.
 */
export function downloadAttachment(store: Store<RootState>, message: ChatMessageRecord) {
  const { attachment, attachmentId = '' } = message
  if (attachment === null)
    store.dispatch(request(messageActions.GET_CHAT_ATTACHMENTS, { messages: [message] }))
  if (!attachment) return
  const { uri } = attachment
  const { name } = describeFile(attachmentId)
  const toast = (isSaved: boolean) => () =>
    store.dispatch(
      notificationAction({
        type: isSaved ? NOTIFICATION_TYPES.POSITIVE : NOTIFICATION_TYPES.NEGATIVE,
        description: isSaved ? 'Attachment Saved' : 'Error Saving Attachment',
      }),
    )
  if (isMedia(message))
    withMediaLibrary(store, () => mediaLibrary.save(uri, name).then(toast(true), toast(false)))
  else fileViewer.open(uri, name).catch(toast(false))
}
