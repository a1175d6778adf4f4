/*
 * Draws the light body that cards share, and sets the light palette for what they hold, whatever
 * the theme around them.
 */
import { StyleSheet, View } from 'react-native'
import { Touchable, type TouchableProps } from '#/components/base/Touchable'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { BorderRadius } from '#/design/tokens'

export type PaneProps = Omit<TouchableProps, 'children'> & { children?: React.ReactNode }

/** The body of a card: light, rounded, and a button when it has an `onPress`. */
export function Pane({ style, ...rest }: PaneProps) {
  // A card that gains or loses `onPress` while shown changes its component type, so React mounts
  // its children anew and their state is lost.
  const Surface = rest.onPress ? Touchable : View
  return (
    <ThemeProvider palette={LightPalette}>
      <Surface {...rest} style={[styles.pane, style]} />
    </ThemeProvider>
  )
}

const styles = StyleSheet.create({
  pane: {
    width: '100%',
    borderRadius: BorderRadius,
    backgroundColor: LightPalette.background.level0,
  },
})
