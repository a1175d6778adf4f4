/*
 * Shows sample toasts of three types under the light and the dark palette. Each strip provides its
 * palette as the theme and paints its background, and the same palette is handed down as a prop to
 * colour the frames of the toasts.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { Notification } from '#/components/toasts/Notification'
import { Section } from '#/design/library/Section'
import { DarkPalette, LightPalette, type Palette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { BorderRadius, Spacing } from '#/design/tokens'

/**
 * `as const` keeps the three literal names, from which the prop type below is derived. Each name
 * must also be a key of `palette.background`, where the frame looks up its colour.
 */
const types = ['positive', 'negative', 'warning'] as const

export function NotificationSection() {
  return (
    <Section title="Notifications">
      <Strip palette={LightPalette}>
        <Text style={styles.text}>{' Light Palette '}</Text>
        <Toasts palette={LightPalette} />
      </Strip>
      <Strip palette={DarkPalette}>
        <Text style={styles.text}>{' Dark Palette '}</Text>
        <Text weight="subheading" scale="s" style={styles.text}>
          {
            ' Note: this is displayed as an example, only LightPalette notifications are used in the application'
          }
        </Text>
        <Toasts palette={DarkPalette} />
      </Strip>
    </Section>
  )
}

/**
 * The provider serves components that read the theme, such as the icon inside a toast. The
 * background is set by hand, since the page behind the strip is light.
 */
function Strip({ palette, children }: { palette: Palette; children: ReactNode }) {
  return (
    <ThemeProvider palette={palette}>
      <View style={[styles.strip, { backgroundColor: palette.background.level0 }]}>{children}</View>
    </ThemeProvider>
  )
}

/**
 * Each toast gets the same `index` of 1, so the samples do not differ by their place in a deck.
 */
function Toasts({ palette }: { palette: Palette }) {
  return types.map((type) => (
    <NotificationItem key={type} palette={palette} index={1} type={type} />
  ))
}

type NotificationItemProps = { palette: Palette; index: number; type: (typeof types)[number] }

/** A toast in its frame, as the deck at the bottom of the screen shows it. Pressing it does nothing. */
function NotificationItem({ palette, index, type }: NotificationItemProps) {
  // One text serves as the visible title and as the accessible name of the button. The page test
  // finds the toasts by its ending, ' Notification', so 'positive' becomes 'positive
  // Notification'.
  const title = `${type} Notification`
  return (
    <View style={[styles.frame, { backgroundColor: palette.background[type] }]}>
      <Touchable accessibilityLabel={title}>
        <Notification title={title} description="Description" index={index} />
      </Touchable>
    </View>
  )
}

/**
 * A width of 92% after a left margin of 4% leaves 4% on the right, which centres the frame.
 * `overflow: 'hidden'` clips the toast to the rounded top corners; the bottom corners stay square.
 */
const styles = StyleSheet.create({
  strip: { paddingVertical: Spacing.m, gap: Spacing.s },
  text: { marginHorizontal: Spacing.s },
  frame: {
    width: '92%',
    marginLeft: '4%',
    overflow: 'hidden',
    borderTopLeftRadius: BorderRadius,
    borderTopRightRadius: BorderRadius,
  },
})
