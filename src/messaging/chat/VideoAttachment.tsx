import { StyleSheet, View } from 'react-native'
import { Touchable } from '#/components/base/Touchable'
import { DownloadFile } from '#/design/icons/DownloadFile'
import { LightPalette, withOpacity } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { updateDimensions } from '#/messaging/chat/fitSize'
import { ImageAttachment, type MediaAttachmentProps } from '#/messaging/chat/ImageAttachment'

/** A video as its thumbnail, with a button that saves it. */
export function VideoAttachment({
  attachment,
  onPress,
  ...rest
}: MediaAttachmentProps & { onPress?: () => void }) {
  const { thumbnailUri, width, height } = attachment
  const thumbnail = (
    <ImageAttachment {...rest} attachment={{ uri: thumbnailUri ?? '', width, height }} />
  )
  if (rest.isPreview) return thumbnail
  const size = updateDimensions({ width, height }, rest.maxWidth, rest.maxHeight)
  const isVisible = Number(size.width) > 1 && Number(size.height) > 1
  return (
    <View style={styles.container}>
      {thumbnail}
      {isVisible && (
        <Touchable accessibilityLabel="Save Video" style={styles.button} onPress={onPress}>
          <DownloadFile size={36} tone="contrast" />
        </Touchable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
  button: {
    position: 'absolute',
    zIndex: 1,
    padding: Spacing.s,
    borderRadius: 26,
    backgroundColor: withOpacity(LightPalette.background.level2, 0.65),
  },
})
