import { StyleSheet, View, type ViewProps } from 'react-native'
import { Text } from '#/components/base/Text'
import { withOpacity } from '#/design/palettes'
import { useTheme } from '#/design/theme'
import { FontFamilies, FontSizes, Spacing } from '#/design/tokens'

type ChipProps = ViewProps & {
  text: string
  variant?: 'positive' | 'negative' | 'action'
}

/** A pill with a short result. */
export function Chip({ text, variant = 'action', style, ...rest }: ChipProps) {
  const color = useTheme().text[variant]
  return (
    <View
      {...rest}
      style={[styles.pill, { borderColor: color, backgroundColor: withOpacity(color, 0.1) }, style]}
    >
      <Text accessibilityLabel="Progress Chip" style={[styles.text, { color }]}>
        {text}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Spacing.s,
    paddingVertical: Spacing.xs,
    borderWidth: 1,
    borderRadius: 999,
  },
  text: { textAlign: 'center', fontFamily: FontFamilies.stratum2Bold, fontSize: FontSizes.s },
})
