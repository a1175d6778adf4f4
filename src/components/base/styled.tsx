import type { ComponentType } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import type { Palette } from '#/design/palettes'
import { themedStyles, useTheme } from '#/design/theme'

type Style = ViewStyle & TextStyle
type Styled = { style?: StyleProp<ViewStyle> | StyleProp<TextStyle> }

/**
 * A piece that widgets and screens are laid out with: a component with a look of its own, over which
 * the caller's `style` wins. The look may depend on the palette, and on props of the piece:
 *
 *     export const Badge = part(View, (palette, { small }: { small?: boolean }) => ({ … }))
 *
 * A look that depends on the palette alone is made once per palette.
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
