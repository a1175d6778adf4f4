/*
 * Draws centred small text in a colour that suits the button's surface; a caller's `style` comes
 * last and can override it.
 */
import { StyleSheet, Text } from 'react-native'
import type { ButtonTextProps } from '#/components/base/ButtonText'
import { buttonLooks, getDisabledTone } from '#/components/base/buttonVariants'
import { colorOf } from '#/design/palettes'
import { useTheme } from '#/design/theme'
import { FontFamilies, FontSizes } from '#/design/tokens'

/** The second, smaller line of a button. */
export function ButtonSubtext({
  variant = 'primary',
  tone = 'tertiary',
  disabled,
  style,
  ...rest
}: ButtonTextProps) {
  const { buttonText } = useTheme()
  // Variants whose own tone is "tertiary" follow `tone` and `disabled`. The others use the primary
  // button colour, whatever those two say.
  const onSurface = buttonLooks[variant].tone === 'tertiary'
  const color = onSurface
    ? colorOf(buttonText, getDisabledTone(disabled, tone))
    : buttonText.primary
  return <Text {...rest} style={[styles.line, { color }, style]} />
}

const styles = StyleSheet.create({
  line: { textAlign: 'center', fontFamily: FontFamilies.openSansRegular, fontSize: FontSizes.s },
})
