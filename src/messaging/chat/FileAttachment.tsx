import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Text } from '#/components/base/Text'
import { Bmp } from '#/design/icons/Bmp'
import { Csv } from '#/design/icons/Csv'
import { Doc } from '#/design/icons/Doc'
import { Docx } from '#/design/icons/Docx'
import { Generic } from '#/design/icons/Generic'
import type { IconComponent } from '#/design/icons/icon'
import { Jpg } from '#/design/icons/Jpg'
import { Mov } from '#/design/icons/Mov'
import { Mp3 } from '#/design/icons/Mp3'
import { Mp4 } from '#/design/icons/Mp4'
import { Pdf } from '#/design/icons/Pdf'
import { Png } from '#/design/icons/Png'
import { Pptx } from '#/design/icons/Pptx'
import { Svg } from '#/design/icons/Svg'
import { IconSizes, Spacing } from '#/design/tokens'
import { chatStyles } from '#/messaging/chat/chatParts'
import { SCANNING, sentFileName } from '#/messaging/records'
import { contextMenu } from '#/platform/contextMenu'
import { screenReader } from '#/platform/screenReader'

const icons = new Map<string, IconComponent>(
  Object.entries({ Bmp, Csv, Doc, Docx, Jpg, Mov, Mp3, Mp4, Pdf, Png, Pptx, Svg }).map(
    ([name, icon]) => [name.toUpperCase(), icon],
  ),
)

/** The name and the kind of a file, from the path under which it is stored. */
export function describeFile(attachmentId: string) {
  const name = attachmentId === SCANNING ? 'Scanning File...' : sentFileName(attachmentId)
  const kind = (name.split('.').at(-1) ?? '').toUpperCase()
  return { name, kind }
}

type FileAttachmentProps = {
  /** The path of the file, or `SCANNING`. */
  attachmentId: string
  /** In place of the file's kind. */
  note?: string
  /** Who has sent it, for screen readers. */
  speaker?: string
  ownMessage?: boolean
  selected?: boolean
  onPress?: () => void
  onLongPress?: () => void
  /** Shown at the right end. */
  children?: ReactNode
}

/** A file that is no picture and no video. */
export function FileAttachment({
  attachmentId,
  note,
  speaker,
  ownMessage,
  selected,
  onPress,
  onLongPress,
  children,
}: FileAttachmentProps) {
  const { name, kind } = describeFile(attachmentId)
  const Icon = icons.get(kind) ?? Generic
  const label = note ? `${name}. ${note}` : name
  return (
    <Pressable
      accessibilityRole={onPress && 'button'}
      accessibilityLabel={label}
      {...(speaker && screenReader.contentLabel(`${speaker}: ${label}`))}
      onPress={onPress}
      onLongPress={onLongPress}
      {...(onLongPress && contextMenu(onLongPress))}
      style={[
        chatStyles.file,
        ownMessage ? chatStyles.ownCorners : chatStyles.otherCorners,
        selected && chatStyles.selected,
      ]}
    >
      <View style={styles.row}>
        <Icon size={IconSizes.l} />
        <View style={styles.texts}>
          <Text weight="heading" tone="contrast" numberOfLines={1} style={styles.capitals}>
            {name}
          </Text>
          <Text scale="s" tone="nonessential">
            {note ?? `${kind || 'New'} file`}
          </Text>
        </View>
        {children}
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.m,
    paddingHorizontal: Spacing.m,
    paddingVertical: Spacing.xs,
  },
  texts: { flex: 1 },
  capitals: { textTransform: 'uppercase' },
})
