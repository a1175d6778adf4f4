import { cloneElement } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import type { Sheet } from '#/components/sheets/sheetHost'
import type { SheetAction } from '#/components/sheets/showActionSheet'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { ThemeProvider, themedStyles, useTheme } from '#/design/theme'
import { BorderRadius, IconSizes, Spacing } from '#/design/tokens'
import { appearance } from '#/platform/appearance'

type ActionSheetProps = {
  sheet: Sheet
  opening: SharedValue<number>
  onChoose: (index: number) => void
}

/** A sheet looks like the device, light or dark, whatever screen it lies on. */
export function ActionSheet(props: ActionSheetProps) {
  return (
    <ThemeProvider palette={appearance.scheme() === 'dark' ? DarkPalette : LightPalette}>
      <SlidingSheet {...props} />
    </ThemeProvider>
  )
}

function SlidingSheet({ sheet, opening, onChoose }: ActionSheetProps) {
  const s = styles(useTheme())
  const window = useWindowDimensions()
  const { bottom } = useSafeAreaInsets()
  const fade = useAnimatedStyle(() => ({ opacity: opening.get() }))
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - opening.get()) * window.height }],
  }))
  return (
    <View style={s.screen}>
      <Animated.View
        style={[s.backdrop, fade]}
        onStartShouldSetResponder={() => true}
        onResponderRelease={() => onChoose(sheet.cancelIndex)}
      />
      <Animated.View style={[s.sheet, { maxHeight: window.height * 0.8 }, slide]}>
        {sheet.title || sheet.message ? (
          <View style={[s.header, s.separated]}>
            {sheet.title ? (
              <Text weight="heading" scale="l">
                {sheet.title}
              </Text>
            ) : null}
            {sheet.message ? <Text weight="subheading">{sheet.message}</Text> : null}
          </View>
        ) : null}
        <ScrollView bounces={false} contentContainerStyle={{ paddingBottom: bottom }}>
          {sheet.entries.map((entry, index) => (
            <Entry
              // biome-ignore lint/suspicious/noArrayIndexKey: the entries of an open sheet stay as they are
              key={index}
              entry={entry}
              destructive={index === sheet.destructiveIndex}
              last={index === sheet.entries.length - 1}
              onPress={() => onChoose(index)}
            />
          ))}
        </ScrollView>
      </Animated.View>
    </View>
  )
}

type EntryProps = { entry: SheetAction; destructive: boolean; last: boolean; onPress: () => void }

function Entry({ entry, destructive, last, onPress }: EntryProps) {
  const palette = useTheme()
  const s = styles(palette)
  const tone = destructive ? 'negative' : 'default'
  return (
    <Touchable
      underlayColor={palette.background.accent}
      style={[s.entry, !last && s.separated]}
      onPress={onPress}
    >
      {entry.icon && (
        <View style={s.icon}>
          {cloneElement(entry.icon, { size: IconSizes.m, color: palette.text[tone] })}
        </View>
      )}
      <Text tone={tone} style={s.title}>
        {entry.title}
      </Text>
    </Touchable>
  )
}

const styles = themedStyles((palette) =>
  StyleSheet.create({
    screen: { flex: 1, justifyContent: 'flex-end' },
    backdrop: {
      position: 'absolute',
      inset: 0,
      backgroundColor: DarkPalette.background.overlay,
    },
    sheet: {
      width: '100%',
      maxWidth: 560,
      alignSelf: 'center',
      overflow: 'hidden',
      borderTopLeftRadius: BorderRadius * 2,
      borderTopRightRadius: BorderRadius * 2,
      backgroundColor: palette.background.level0,
    },
    header: { gap: Spacing.xs, padding: Spacing.m },
    separated: { borderBottomWidth: 1, borderBottomColor: palette.background.accent },
    entry: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: Spacing.xxxl,
      paddingHorizontal: Spacing.m,
      paddingVertical: Spacing.s,
    },
    icon: { marginRight: Spacing.m },
    title: { flexShrink: 1 },
  }),
)
