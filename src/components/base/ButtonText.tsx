import { StyleSheet, Text, type TextProps } from 'react-native'
import { type ButtonVariant, buttonLooks, getDisabledTone } from '#/components/base/buttonVariants'
import { type ButtonTone, colorOf, type Palette, type TextTone } from '#/design/palettes'
import { useTheme } from '#/design/theme'
import { FontFamilies, FontSizes } from '#/design/tokens'

export type ButtonTextProps = TextProps & {
  variant?: ButtonVariant
  tone?: ButtonTone | TextTone
  disabled?: boolean
}

/** The label of a button: in capitals on screen, as written for screen readers. */
export function ButtonText({
  variant = 'primary',
  tone,
  disabled,
  style,
  ...rest
}: ButtonTextProps) {
  const palette = useTheme()
  const look = buttonLooks[variant]
  const color = labelColor(palette, getDisabledTone(disabled, tone ?? look.tone))
  return (
    <Text
      {...rest}
      style={[
        styles.label,
        look.bold && styles.bold,
        look.plain && styles.plain,
        look.underlined && styles.underlined,
        { color, letterSpacing: look.letterSpacing ?? 0, textDecorationColor: color },
        style,
      ]}
    />
  )
}

/** Labels also take text colours that buttons have no entry of their own for, such as "action". */
function labelColor(palette: Palette, tone: string) {
  return colorOf(palette.buttonText, tone) ?? colorOf(palette.text, tone)
}

const styles = StyleSheet.create({
  label: {
    textAlign: 'center',
    textTransform: 'uppercase',
    fontFamily: FontFamilies.stratum2Regular,
    fontSize: FontSizes.m,
  },
  bold: { fontFamily: FontFamilies.stratum2Bold },
  plain: { textTransform: 'none', fontSize: FontSizes.l },
  underlined: { textDecorationLine: 'underline' },
})
