import { memo, useState } from 'react'
import { Pressable, useWindowDimensions, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Spinner } from '#/components/base/Spinner'
import { Text } from '#/components/base/Text'
import { MoreText } from '#/components/layout/MoreText'
import { actionTypes, type SheetAction, showActionSheet } from '#/components/sheets/showActionSheet'
import { handleOpenLink } from '#/core/links/links'
import { splitLinks } from '#/core/links/splitLinks'
import { request } from '#/core/requests/request'
import type { RootState } from '#/core/store/state'
import { Clipboard } from '#/design/icons/Clipboard'
import { Close } from '#/design/icons/Close'
import { CWarning } from '#/design/icons/CWarning'
import { Download } from '#/design/icons/Download'
import { DownloadFile } from '#/design/icons/DownloadFile'
import { TrashCan } from '#/design/icons/TrashCan'
import { LightPalette } from '#/design/palettes'
import { IconSizes, Spacing } from '#/design/tokens'
import { type DisplayMessage, selectLatestReadMessages } from '#/messaging/chat/chatMessages'
import { bubbleColor, chatStyles as s } from '#/messaging/chat/chatParts'
import { FileAttachment } from '#/messaging/chat/FileAttachment'
import { ImageAttachment } from '#/messaging/chat/ImageAttachment'
import { isMedia, useSaveAttachment } from '#/messaging/chat/saveAttachment'
import { VideoAttachment } from '#/messaging/chat/VideoAttachment'
import { messageIdOf, SCANNING } from '#/messaging/records'
import { messageActions } from '#/messaging/requests'
import { selectDirectLastReadMessage } from '#/messaging/selectors'
import { clipboard } from '#/platform/clipboard'
import { Avatar } from '#/profile/Avatar'
import { fullName } from '#/profile/fullName'
import { isRecruiterSelector, loggedInUserIdSelector } from '#/profile/selectors'

/** Of the window's height, so that a tall picture leaves its neighbours in sight. */
const MAX_MEDIA_SHARE = 0.4

type ChatMessageProps = {
  message: DisplayMessage
  chatId: string
  /** A conversation from before there were rooms: its members have no avatars. */
  isConversation: boolean
  /** A room for two people. */
  isDirectChatroom: boolean
}

/** One message of the open chat, with the names of those who have read up to it. */
export const ChatMessage = memo(function ChatMessage({
  message,
  chatId,
  isConversation,
  isDirectChatroom,
}: ChatMessageProps) {
  const { record, sender, firstFromUser } = message
  const isOwn = useSelector(loggedInUserIdSelector) === record.userId
  const hasContent = Boolean(record.attachmentId || record.message)
  const isFromMember = !isOwn && !isConversation
  return (
    // An inverted list turns the order of a row's own views around.
    <View>
      {hasContent && (
        <View style={isOwn ? s.ownItem : isFromMember ? s.groupItem : s.otherItem}>
          {isFromMember && firstFromUser && (
            <>
              <View style={s.avatar}>
                <Avatar profile={sender.profile ?? sender} />
              </View>
              <Text weight="heading" tone="subtle" scale="s" style={s.senderName}>
                {sender.fullName ?? (fullName(sender) || 'Unknown User')}
              </Text>
            </>
          )}
          <MessageContent message={message} chatId={chatId} isOwn={isOwn} />
        </View>
      )}
      <SeenBy
        sort={record.sort}
        isOwn={isOwn}
        isConversation={isConversation}
        isDirectChatroom={isDirectChatroom}
      />
    </View>
  )
})

type MessageContentProps = { message: DisplayMessage; chatId: string; isOwn: boolean }

function MessageContent({ message, chatId, isOwn }: MessageContentProps) {
  const { record, pending, loading } = message
  const [isSelected, setSelected] = useState(false)
  const openActions = useMessageActions(message, chatId, isOwn, setSelected)
  const mark = pending && !loading && (
    <View style={s.failed} accessibilityRole="image" accessibilityLabel="Not sent">
      <CWarning size={IconSizes.m} tone="negative" />
    </View>
  )
  return (
    <>
      {record.attachmentId ? (
        <Attachment
          message={message}
          isOwn={isOwn}
          isSelected={isSelected}
          onLongPress={openActions}
        />
      ) : null}
      {record.message ? (
        <View style={[s.line, isOwn && s.ownLine]}>
          {mark}
          {loading && <Loader />}
          <Pressable
            testID="message"
            onLongPress={openActions}
            {...{ onContextMenu: openActions }}
            style={[
              s.bubble,
              isOwn ? s.ownCorners : s.otherCorners,
              bubbleColor(isOwn, isSelected),
              pending && s.pending,
              isSelected && s.selected,
            ]}
          >
            <MessageText text={record.message} isOwn={isOwn} />
          </Pressable>
        </View>
      ) : null}
    </>
  )
}

const Loader = () => (
  <Spinner size="small" color={LightPalette.background.action} style={s.loader} />
)

function MessageText({ text, isOwn }: { text: string; isOwn: boolean }) {
  return (
    <Text tone={isOwn ? 'utility' : 'default'}>
      {splitLinks(text).map(({ text: piece, url }, index) =>
        url ? (
          <Text
            // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text stay as they are
            key={index}
            style={isOwn ? s.ownLink : s.otherLink}
            onPress={() => handleOpenLink(url)}
          >
            {piece}
          </Text>
        ) : (
          piece
        ),
      )}
    </Text>
  )
}

type AttachmentProps = {
  message: DisplayMessage
  isOwn: boolean
  isSelected: boolean
  onLongPress: () => void
}

function Attachment({ message: { record }, isOwn, isSelected, onLongPress }: AttachmentProps) {
  const { width, height } = useWindowDimensions()
  const save = useSaveAttachment(record)
  const { attachment, attachmentId = '', attachmentType = '' } = record
  const icon = <DownloadFile size={IconSizes.l} tone="contrast" />
  if (attachmentId === SCANNING)
    return (
      <FileAttachment attachmentId={SCANNING} ownMessage={isOwn}>
        {icon}
      </FileAttachment>
    )
  if (!attachment) return <Loader />

  const look = { ownMessage: isOwn, selected: isSelected, onLongPress }
  const media = {
    ...look,
    attachment,
    maxWidth: width - Spacing.xxl * 2,
    maxHeight: height * MAX_MEDIA_SHARE,
  }
  if (attachmentType.includes('image')) return <ImageAttachment {...media} />
  if (attachmentType.includes('video')) return <VideoAttachment {...media} onPress={save} />
  return (
    <FileAttachment {...look} attachmentId={attachmentId} onPress={save}>
      {icon}
    </FileAttachment>
  )
}

/** What a long press on a message offers. */
function useMessageActions(
  { record, pending }: DisplayMessage,
  chatId: string,
  isOwn: boolean,
  setSelected: (isSelected: boolean) => void,
) {
  const dispatch = useDispatch()
  const isRecruiter = useSelector(isRecruiterSelector)
  const save = useSaveAttachment(record)
  const isFile = Boolean(record.attachmentId)
  const noun = isFile ? 'Attachment' : 'Message'
  const messageId = messageIdOf(record.sort)

  return () => {
    const actions: SheetAction[] = []
    // A message that the service doesn't have yet has no id to delete it by.
    if ((isOwn || isRecruiter) && !pending)
      actions.push({
        title: `Delete ${noun}`,
        icon: <TrashCan />,
        type: actionTypes.DESTRUCTIVE,
        action: () => dispatch(request(messageActions.DELETE_MESSAGE, { chatId, messageId })),
      })
    if (isFile)
      actions.push({
        title: `${isMedia(record) ? 'Save' : 'Open'} Attachment`,
        icon: <Download />,
        action: save,
      })
    else
      actions.push({
        title: 'Copy Message',
        icon: <Clipboard />,
        action: () => {
          void clipboard.set(record.message)
          setSelected(false)
        },
      })
    actions.push({
      title: 'Cancel',
      icon: <Close />,
      type: actionTypes.CANCEL,
      action: () => setSelected(false),
    })
    setSelected(true)
    void showActionSheet({ actions })
  }
}

type SeenByProps = {
  sort: string
  isOwn: boolean
  isConversation: boolean
  isDirectChatroom: boolean
}

/** Nothing under most messages: everybody stands under the latest one that they have read. */
function SeenBy({ sort, isOwn, isConversation, isDirectChatroom }: SeenByProps) {
  const names = useSelector((state: RootState) => selectLatestReadMessages(state).get(sort))
  const isLastRead = useSelector(
    (state: RootState) => isConversation && selectDirectLastReadMessage(state) === sort,
  )
  if (!names && !isLastRead) return null
  const isPlain = isConversation || isDirectChatroom || !names
  const pieces = isPlain
    ? ['Seen']
    : ['Seen by ', ...names.map((name, index) => (index < names.length - 1 ? `${name}, ` : name))]
  return (
    <View style={isOwn || isConversation ? s.ownSeen : s.otherSeen}>
      <View style={s.seen}>
        <MoreText text={pieces} lengthLimit={40} />
      </View>
    </View>
  )
}
