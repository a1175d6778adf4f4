/*
 * Wraps `Touchable` in the look of a button variant. The variant picks fill or border from the
 * palette in force, while the appearance sets the shape.
 */
import { type DimensionValue, StyleSheet, type ViewStyle } from 'react-native'
import { type ButtonVariant, buttonLooks } from '#/components/base/buttonVariants'
import { Touchable, type TouchableProps } from '#/components/base/Touchable'
import { type Palette, withOpacity } from '#/design/palettes'
import { useTheme } from '#/design/theme'
import { Accessibility, BorderRadius, Spacing } from '#/design/tokens'

type ButtonAppearance = 'normal' | 'round' | 'rectangle' | 'roundedBottom'

export type ButtonWrapperProps = TouchableProps & {
  variant?: ButtonVariant
  appearance?: ButtonAppearance
  /**
   * Zero counts as not given, here and for `height`.
   */
  width?: DimensionValue
  height?: DimensionValue
}

/** The frame of a button: fill, border, shape and the smallest touch size. */
export function ButtonWrapper({
  variant = 'primary',
  appearance = 'normal',
  width,
  height,
  style,
  ...rest
}: ButtonWrapperProps) {
  // Later styles win: the shape overrides the frame, `width` and `height` override the shape, and
  // the caller's `style` overrides them all. So a "round" button with a width of 60 is 60 wide but
  // keeps its height.
  const palette = useTheme()
  return (
    <Touchable
      activeOpacity={rest.disabled ? 1 : undefined}
      {...rest}
      style={[
        styles.frame,
        surface(palette, variant, rest.disabled),
        styles[appearance],
        width ? { width } : undefined,
        height ? { height } : undefined,
        style,
      ]}
    />
  )
}

/**
 * A fill takes precedence over a border, so a variant that has both gets no border. Only a fill
 * fades when disabled, to an opacity of 0.65; a border keeps its colour.
 */
function surface(palette: Palette, variant: ButtonVariant, disabled?: boolean | null): ViewStyle {
  const { fill, border } = buttonLooks[variant]
  if (fill) {
    const color = palette.system[fill]
    return { backgroundColor: disabled ? withOpacity(color, 0.65) : color }
  }
  return border ? { borderWidth: 1, borderColor: palette.buttonText[border] } : {}
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: Accessibility.minWidth,
    minHeight: Accessibility.minHeight,
  },
  // Grows with a label that takes two lines.
  normal: { width: '100%', padding: Spacing.xs, borderRadius: BorderRadius },
  round: { width: Spacing.xl, height: Spacing.xl, borderRadius: 999 },
  rectangle: { paddingVertical: Spacing.m },
  roundedBottom: {
    width: '100%',
    paddingVertical: Spacing.m,
    borderBottomLeftRadius: BorderRadius,
    borderBottomRightRadius: BorderRadius,
  },
})
