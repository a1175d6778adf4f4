import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { KeyboardAvoider } from '#/components/layout/KeyboardAvoider'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Shadows, Spacing } from '#/design/tokens'

export const PanelTypes = { DEFAULT: 'default', SUB_PANEL: 'sub_panel' } as const

export type ContentPanelProps = {
  children: ReactNode
  header?: ReactNode
  footer?: ReactNode
  /** Replaces the footer's padding and shadow, also when it is empty. */
  footerStyle?: StyleProp<ViewStyle>
  /** A sub-panel has a rule on top. */
  type?: (typeof PanelTypes)[keyof typeof PanelTypes]
  testID?: string
}

/** A light sheet that fills its place, between a header and a footer, clear of the keyboard. */
export function ContentPanel({
  children,
  header,
  footer,
  footerStyle = styles.footer,
  type = PanelTypes.DEFAULT,
  testID,
}: ContentPanelProps) {
  return (
    <KeyboardAvoider testID={testID} style={styles.fill}>
      <ThemeProvider palette={LightPalette}>
        <View style={[styles.sheet, type === PanelTypes.SUB_PANEL && styles.ruled]}>
          {header && <View style={styles.header}>{header}</View>}
          <View style={styles.content}>{children}</View>
          {footer && <View style={footerStyle}>{footer}</View>}
        </View>
      </ThemeProvider>
    </KeyboardAvoider>
  )
}

const EDGE = 2

const styles = StyleSheet.create({
  fill: { flex: 1 },
  sheet: {
    flex: 1,
    overflow: 'hidden',
    backgroundColor: LightPalette.background.level0,
    borderTopColor: LightPalette.background.level3,
  },
  ruled: { borderTopWidth: EDGE },
  header: { alignItems: 'center' },
  content: { flex: 1 },
  footer: {
    ...Shadows.blockMid,
    marginTop: 'auto',
    marginHorizontal: -EDGE,
    paddingVertical: Spacing.m,
    paddingHorizontal: Spacing.m + EDGE,
    borderTopWidth: EDGE,
    borderTopColor: 'transparent',
    backgroundColor: LightPalette.background.level0,
  },
})
