/*
 * Draws a light panel with a centred notice that photos are still to come; ImageCard lays it over
 * a photo when the photo service gives an object instead of an address.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '#/components/base/Text'
import { ContentPanel } from '#/components/panels/ContentPanel'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'

/**
 * Applied after the block's own style, so its values win where both set the same property.
 */
type PhotosUnavailableProps = { wrapperStyleOverride?: StyleProp<ViewStyle> }

/** Replaces the photos of a flight that has none yet. */
export function PhotosUnavailable({ wrapperStyleOverride }: PhotosUnavailableProps) {
  return (
    <ContentPanel>
      <View style={[styles.block, wrapperStyleOverride]}>
        <Text weight="heading" scale="l" style={styles.text}>
          PHOTOS COMING SOON...
        </Text>
        <Text weight="subheading" style={styles.text}>
          Photos will be uploaded here as soon as they are added. Please check back soon.
        </Text>
      </View>
    </ContentPanel>
  )
}

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    padding: Spacing.m,
    backgroundColor: LightPalette.background.level1,
  },
  text: { textAlign: 'center' },
})
