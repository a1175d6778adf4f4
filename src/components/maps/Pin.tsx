import { StyleSheet, View } from 'react-native'
import { Text } from '#/components/base/Text'
import { Pin as PinIcon } from '#/design/icons/Pin'
import { LightPalette } from '#/design/palettes'
import { IconSizes, Spacing } from '#/design/tokens'

export const PIN_SIZE = IconSizes.xl

const COLOR = LightPalette.background.action

/** A pin with the letter that its row in a list carries too. */
export function Pin({ label }: { label?: string }) {
  return (
    // Google's map takes the marker's picture when its first child is laid out: this view, with all it holds.
    <View collapsable={false} style={styles.pin}>
      <PinIcon size={PIN_SIZE} color={COLOR} />
      {label && (
        <View style={styles.label}>
          <Text scale="l" weight="heading" allowFontScaling={false} style={styles.letter}>
            {label}
          </Text>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  pin: { width: PIN_SIZE, height: PIN_SIZE },
  // Covers the hole in the icon.
  label: {
    position: 'absolute',
    top: 6,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: COLOR,
  },
  // Its line is higher than the circle, which would cut it off.
  letter: { marginVertical: -Spacing.s, color: LightPalette.text.utility },
})
