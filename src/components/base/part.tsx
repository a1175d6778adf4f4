import type { ComponentType } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import type { Palette } from '#/design/palettes'
import { useTheme } from '#/design/theme'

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
export function part<Props extends Styled, Own = unknown>(
  Component: ComponentType<Props>,
  look: Style | ((palette: Palette, own: Own) => Style),
) {
  const known = new Map<string, Style>()

  function lookOnce(palette: Palette, own: Own): Style {
    if (typeof look === 'function' && look.length > 1) return look(palette, own)
    const made = known.get(palette.id)
    if (made) return made
    const fresh = typeof look === 'function' ? look(palette, own) : look
    const { style } = StyleSheet.create({ style: fresh })
    known.set(palette.id, style)
    return style
  }

  return function Part(props: Props & Own) {
    return <Component {...props} style={[lookOnce(useTheme(), props), props.style]} />
  }
}
