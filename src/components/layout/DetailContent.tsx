import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'

type DetailContentProps = {
  children?: ReactNode
  /** For the ground behind the content. */
  customStyles?: StyleProp<ViewStyle>
}

/** The light part of a page. What it begins with rides on the lower edge of the picture above. */
export function DetailContent({ children, customStyles }: DetailContentProps) {
  return (
    <ThemeProvider palette={LightPalette}>
      <View style={styles.frame}>
        <View style={[styles.ground, customStyles]} />
        <View style={styles.content}>{children}</View>
      </View>
    </ThemeProvider>
  )
}

const styles = StyleSheet.create({
  frame: { flexGrow: 1, marginTop: -Spacing.l },
  ground: {
    position: 'absolute',
    top: Spacing.l,
    width: '100%',
    height: '100%',
    backgroundColor: LightPalette.background.level0,
  },
  content: { paddingHorizontal: Spacing.s },
})
