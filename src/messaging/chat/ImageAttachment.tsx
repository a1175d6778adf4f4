import { useEffect, useState } from 'react'
import { Pressable } from 'react-native'
import { RemoteImage } from '#/components/media/RemoteImage'
import { queuedFileName } from '#/core/offline/selectors'
import { chatStyles } from '#/messaging/chat/chatParts'
import { updateDimensions } from '#/messaging/chat/fitSize'
import type { ChatAttachment } from '#/messaging/records'
import { contextMenu } from '#/platform/contextMenu'
import { files } from '#/platform/files'
import { screenReader } from '#/platform/screenReader'

/** How long a picture is held before its actions open, in milliseconds. */
export const LONG_PRESS_MS = 1000

export type MediaAttachmentProps = {
  attachment: ChatAttachment
  maxWidth?: number
  maxHeight?: number
  /** Who has sent it, for screen readers. */
  speaker?: string
  ownMessage?: boolean
  selected?: boolean
  /** In the composer: square, and without actions. */
  isPreview?: boolean
  onLongPress?: () => void
}

/** The copy of a file that waits: the system may have emptied the cache that it was picked into. */
function useKeptFile(queueId?: string) {
  const [uri, setUri] = useState<string | null>(null)
  useEffect(() => {
    if (queueId) files.find(queuedFileName(queueId)).then(setUri, () => undefined)
  }, [queueId])
  return uri
}

/** A sent picture, or a video's thumbnail. */
export function ImageAttachment({
  attachment: { uri, queueId, width, height },
  maxWidth,
  maxHeight,
  speaker,
  ownMessage,
  selected,
  isPreview,
  onLongPress,
}: MediaAttachmentProps) {
  const size = updateDimensions({ width, height }, maxWidth, maxHeight)
  const known = {
    width: size.width ?? maxHeight ?? FALLBACK,
    height: size.height ?? maxHeight ?? FALLBACK,
  }
  const corners = ownMessage ? chatStyles.ownCorners : chatStyles.otherCorners
  const picture = (
    <RemoteImage
      source={useKeptFile(queueId) ?? uri}
      contentFit="contain"
      accessibilityLabel="Picture"
      style={[known, !isPreview && corners]}
    />
  )
  if (isPreview) return picture
  return (
    <Pressable
      delayLongPress={LONG_PRESS_MS}
      onLongPress={onLongPress}
      {...(onLongPress && contextMenu(onLongPress))}
      accessibilityLabel="Picture"
      {...(speaker && screenReader.contentLabel(`${speaker}: Picture`))}
      style={[chatStyles.media, selected && chatStyles.selected]}
    >
      {picture}
    </Pressable>
  )
}

/** The side of a picture whose size can't be read. */
const FALLBACK = 200
