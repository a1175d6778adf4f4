import type { ComponentType } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import type { Palette } from '#/design/palettes'
import { themedStyles, useTheme } from '#/design/theme'

type Style = ViewStyle & TextStyle
type Styled = { style?: StyleProp<ViewStyle> | StyleProp<TextStyle> }

/**
 * Wraps a component in default styles, over which the caller's `style` wins. The styles may depend on
 * the palette and on props of their own:
 *
 *     export const Badge = styled(View, (palette, { small }: { small?: boolean }) => ({ … }))
 *
 * Styles that depend on the palette alone are created once per palette.
 */
export function styled<Props extends Styled, Own = unknown>(
  Component: ComponentType<Props>,
  look: Style | ((palette: Palette, own: Own) => Style),
) {
  const make = typeof look === 'function' ? look : () => look
  const styleOf = needsPaletteAlone(make) ? themedStyles(make) : make
  return function Part(props: Props & Own) {
    return <Component {...props} style={[styleOf(useTheme(), props), props.style]} />
  }
}

const needsPaletteAlone = (
  make: (palette: Palette, own: never) => Style,
): make is (palette: Palette) => Style => make.length < 2
