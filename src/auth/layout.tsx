import { useRoute } from '@react-navigation/core'
import { type RefObject, use } from 'react'
import {
  type ScrollViewInstance,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewProps,
} from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ContentHeightContext } from '#/auth/navigator/contentHeight'
import { styled } from '#/components/base/styled'
import { KeyboardScrollView } from '#/components/layout/KeyboardScrollView'
import { DarkPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'

type SectionProps = ViewProps & { scrollViewRef?: RefObject<ScrollViewInstance | null> }

/** A signed-out screen: its content is at the bottom, and scrolls when it is too high. */
export function Section({ scrollViewRef, style, ...rest }: SectionProps) {
  const { name } = useRoute()
  const { bottom } = useSafeAreaInsets()
  const report = use(ContentHeightContext)
  return (
    <KeyboardScrollView
      ref={scrollViewRef}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      <View
        {...rest}
        onLayout={({ nativeEvent }) => report(name, Math.ceil(nativeEvent.layout.height))}
        style={[styles.section, { paddingBottom: Math.max(Spacing.m, bottom) }, style]}
      />
    </KeyboardScrollView>
  )
}

/** A section that takes at least the lower half of the screen. */
export function DefaultSection({ style, ...rest }: SectionProps) {
  const { height } = useWindowDimensions()
  return <Section {...rest} style={[styles.bottom, { minHeight: height / 2 }, style]} />
}

export const TextDividerContainer = styled(View, {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
})

export const DottedDivider = styled(View, {
  flex: 1,
  height: 0,
  margin: Spacing.m,
  borderWidth: 0.5,
  borderStyle: 'dotted',
  borderColor: DarkPalette.content.subtle,
})

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'flex-end' },
  section: { paddingHorizontal: Spacing.m },
  bottom: { justifyContent: 'flex-end' },
})
