import { StyleSheet, View, type ViewProps } from 'react-native'
import { Text } from '#/components/base/Text'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { BorderRadius, Spacing } from '#/design/tokens'

type BadgeProps = Omit<ViewProps, 'children'> & {
  children?: string
  variant?: 'primary' | 'secondary' | 'tertiary' | 'ghost'
}

/** A short text or a count in a small box. */
export function Badge({ children, variant = 'primary', style, ...rest }: BadgeProps) {
  return (
    <View {...rest} style={[styles.box, variant === 'primary' && styles.filled, style]}>
      <Text weight="heading" style={styles.text}>
        {children}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    flexGrow: 0,
    alignItems: 'center',
    paddingHorizontal: Spacing.s,
    paddingVertical: Spacing.xxs,
    borderRadius: BorderRadius,
  },
  // White can't be read on the brighter blue of the dark palette.
  filled: { backgroundColor: LightPalette.background.action },
  text: { textTransform: 'uppercase', color: DarkPalette.text.contrast },
})
