import { StyleSheet, View, type ViewProps } from 'react-native'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { BorderRadius, Shadows, Spacing } from '#/design/tokens'

/** A white card on a page, laid out with the parts below. */
export function Panel({ style, ...rest }: ViewProps) {
  return (
    <ThemeProvider palette={LightPalette}>
      <View {...rest} style={[styles.card, style]} />
    </ThemeProvider>
  )
}

export const PanelHead = styled(View, (palette) => ({
  alignItems: 'center',
  justifyContent: 'center',
  padding: Spacing.m,
  borderTopLeftRadius: BorderRadius,
  borderTopRightRadius: BorderRadius,
  backgroundColor: palette.background.level1,
}))

export const PanelText = styled(Text, { textAlign: 'center', padding: Spacing.m })

/** A row of an icon and a text. */
export const PanelBullet = styled(View, {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'flex-start',
  paddingVertical: Spacing.s,
  paddingHorizontal: Spacing.m,
})

/** For the icon of a bullet. */
export const panelIconStyles = { marginRight: Spacing.m }

export const PanelFooter = styled(View, { marginTop: 'auto', overflow: 'hidden' })

/** A row that leads somewhere: its label, and a badge with an icon. */
export const PanelNavItem = styled(Touchable, {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  minHeight: 50,
  paddingVertical: Spacing.xs,
  paddingHorizontal: Spacing.m,
})

const BADGE = 30

export const PanelNavIcon = styled(View, (palette) => ({
  alignItems: 'center',
  justifyContent: 'center',
  width: BADGE,
  height: BADGE,
  borderRadius: BADGE / 2,
  backgroundColor: palette.text.subtle,
}))

/** A dashed rule. Phones draw dashes all round a box only, so one edge of a box shows. */
export function PanelSeparator() {
  return (
    <View style={styles.separator}>
      <DashedBox />
    </View>
  )
}

const DashedBox = styled(View, (palette) => ({
  position: 'absolute',
  bottom: 0,
  left: '-10%',
  right: '-10%',
  height: 10,
  borderWidth: 1,
  borderRadius: 1,
  borderStyle: 'dashed',
  borderColor: palette.background.accent,
}))

const styles = StyleSheet.create({
  card: {
    ...Shadows.hardBlockDark,
    width: '100%',
    borderRadius: BorderRadius,
    backgroundColor: LightPalette.background.level0,
  },
  separator: { height: 1, marginHorizontal: Spacing.s, overflow: 'hidden' },
})
