import { type ComponentType, createContext, type ReactNode, useContext } from 'react'
import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { DarkPalette, type Palette } from '#/design/palettes'

const PaletteContext = createContext<Palette>(DarkPalette)

/** Everything below draws in this palette, unless a nearer provider holds another. */
export function ThemeProvider({ palette, children }: { palette: Palette; children?: ReactNode }) {
  return <PaletteContext value={palette}>{children}</PaletteContext>
}

/** The palette in force here. */
export function useTheme(): Palette {
  return useContext(PaletteContext)
}

/**
 * Pins a component to a palette whatever surrounds it, for components that a navigator draws
 * outside the screen's providers. Makes a new component type: call it once, at module level.
 */
export function themed<Props extends object>(
  Component: ComponentType<Props>,
  palette: Palette,
): ComponentType<Props> {
  function Themed(props: Props) {
    return (
      <ThemeProvider palette={palette}>
        <Component {...props} />
      </ThemeProvider>
    )
  }
  Themed.displayName = `Themed(${Component.displayName ?? Component.name})`
  return Themed
}

type Style = ViewStyle | TextStyle | ImageStyle
type NamedStyles = { [name: string]: Style }
type Styles = Style | NamedStyles

/**
 * Styles that depend on the palette only, made once per palette instead of once per drawing:
 *
 *     const styles = themedStyles((palette) => ({ box: { borderColor: palette.background.level2 } }))
 *     const s = styles(useTheme())
 *
 * The function may also give a single style in place of named ones.
 */
export function themedStyles<S extends Styles>(make: (palette: Palette) => S): (p: Palette) => S {
  const made = new Map<string, S>()
  return (palette) => {
    const known = made.get(palette.id)
    if (known) return known
    const styles = make(palette)
    // Browsers draw registered styles faster.
    StyleSheet.create(areNamed(styles) ? styles : { styles })
    made.set(palette.id, styles)
    return styles
  }
}

function areNamed(styles: Styles): styles is NamedStyles {
  return Object.values(styles).every((style) => typeof style === 'object')
}
