import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { AngleRight } from '#/design/icons/AngleRight'
import type { Palette } from '#/design/palettes'
import { FontSizes, Spacing } from '#/design/tokens'

type MapItemProps = {
  onPress?: () => void
  children?: ReactNode
  accessibilityLabel?: string
  accessibilityHint?: string
  /** The label that marks the same place on the map. */
  mapItemAvatar?: ReactNode
}

/** A row of a list below a map. */
export function MapItem({
  onPress,
  children,
  accessibilityLabel,
  accessibilityHint,
  mapItemAvatar,
}: MapItemProps) {
  const row = (
    <>
      {mapItemAvatar}
      <View style={styles.content}>{children}</View>
      {onPress && <AngleRight size={20} style={styles.arrow} />}
    </>
  )
  return onPress ? (
    <PressableRow
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      onPress={onPress}
    >
      {row}
    </PressableRow>
  ) : (
    <Row accessible accessibilityLabel={accessibilityLabel}>
      {row}
    </Row>
  )
}

const rowLook = (palette: Palette) =>
  ({
    flexDirection: 'row',
    alignItems: 'center',
    padding: Spacing.m,
    borderBottomWidth: 1,
    borderBottomColor: palette.background.accent,
  }) as const

const Row = styled(View, rowLook)
const PressableRow = styled(Touchable, rowLook)

const LABEL = 50
const BADGE = 21

/** The round label of a place: with a border when it holds no icon or photo. */
export const Label = styled(View, (palette, { withBorder }: { withBorder?: boolean }) => ({
  alignItems: 'center',
  justifyContent: 'center',
  width: LABEL,
  height: LABEL,
  marginRight: Spacing.m,
  borderRadius: LABEL / 2,
  borderWidth: withBorder ? 2 : 0,
  borderColor: palette.text.action,
}))

/** A badge at the lower left of the label. */
export const LabelTextContainer = styled(View, (palette, { color }: { color?: string }) => ({
  position: 'absolute',
  left: -5,
  bottom: -5,
  alignItems: 'center',
  justifyContent: 'center',
  width: BADGE,
  height: BADGE,
  borderRadius: BADGE / 2,
  backgroundColor: color ?? palette.text.action,
}))

/** The letter of a place. */
export const LabelText = styled(Text, (palette, { color }: { color?: string }) => ({
  color: color ?? palette.text.contrast,
  fontSize: FontSizes.s,
  // A large font of the device makes its line higher than the badge, and phones would cut the letter off.
  marginVertical: -Spacing.s,
}))

/** For an icon that fills a label. */
export const indexIconStyle = {
  position: 'absolute',
  top: 5,
  left: '50%',
  marginLeft: -25,
} as const

const styles = StyleSheet.create({
  content: { flex: 1 },
  arrow: { marginLeft: Spacing.m },
})
