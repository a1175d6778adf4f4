import { type ComponentRef, type ReactNode, useEffect, useRef } from 'react'
import { ScrollView, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { sideways } from '#/components/layout/sideways'
import { DarkPalette, LightPalette, type Palette } from '#/design/palettes'
import { FontFamilies, FontSizes, Spacing } from '#/design/tokens'
import { keyboard } from '#/platform/keyboard'

export interface TopTabOptions {
  /** The label, unless there is a `tabBarLabel`. */
  title?: string
  tabBarLabel?: string
  tabBarAccessibilityLabel?: string
  /** Shown behind the label, or above it. */
  tabBarIcon?: () => ReactNode
  tabBarIconAbove?: boolean
  /** Tabs are as wide as their labels, and the bar scrolls; else they share its width. */
  tabBarScrollEnabled?: boolean
  tabBarActiveTintColor?: string
  tabBarInactiveTintColor?: string
  tabBarPressColor?: string
  tabBarStyle?: ViewStyle
  tabBarItemStyle?: ViewStyle
  tabBarLabelStyle?: TextStyle
  tabBarIndicatorStyle?: ViewStyle
}

const look = ({ text, background }: Palette, ground: string, size: number) => ({
  tabBarActiveTintColor: text.contrast,
  tabBarPressColor: background.level2,
  tabBarStyle: { backgroundColor: ground },
  tabBarIndicatorStyle: { backgroundColor: background.level3 },
  tabBarLabelStyle: { fontSize: size },
})

export const topTabBarOptions = {
  ...look(DarkPalette, DarkPalette.background.level0, FontSizes.m),
  tabBarInactiveTintColor: DarkPalette.text.subtle,
  tabBarScrollEnabled: true,
} satisfies TopTabOptions

export const lightTopTabBarOptions = {
  ...look(LightPalette, LightPalette.background.level1, FontSizes.s),
  tabBarInactiveTintColor: LightPalette.text.contrast,
  tabBarScrollEnabled: false,
} satisfies TopTabOptions

type TopTabBarProps = {
  tabs: { name: string; options: TopTabOptions }[]
  selected: number
  onPress: (name: string) => void
}

export function TopTabBar({ tabs, selected, onPress }: TopTabBarProps) {
  const bar = useRef<ComponentRef<typeof ScrollView>>(null)
  const starts = useRef<number[]>([])
  const { tabBarScrollEnabled, tabBarStyle } = tabs[selected]?.options ?? {}

  useEffect(() => {
    const start = starts.current[selected]
    // With a piece of the tab before it.
    if (start !== undefined) bar.current?.scrollTo({ x: start - Spacing.xxl })
  }, [selected])

  const items = tabs.map(({ name, options }, index) => (
    <Touchable
      key={name}
      role="tab"
      aria-selected={index === selected}
      accessibilityLabel={options.tabBarAccessibilityLabel}
      underlayColor={options.tabBarPressColor}
      style={[styles.item, !tabBarScrollEnabled && styles.equal, options.tabBarItemStyle]}
      onPress={() => {
        // It belongs to a field of the page that is left.
        keyboard.dismiss()
        onPress(name)
      }}
      onLayout={({ nativeEvent }) => {
        starts.current[index] = nativeEvent.layout.x
      }}
    >
      <View style={[styles.label, options.tabBarIconAbove && styles.stacked]}>
        <Text
          numberOfLines={1}
          style={[
            styles.text,
            options.tabBarLabelStyle,
            {
              color:
                index === selected
                  ? options.tabBarActiveTintColor
                  : options.tabBarInactiveTintColor,
            },
          ]}
        >
          {options.tabBarLabel ?? options.title ?? name}
        </Text>
        {options.tabBarIcon?.()}
      </View>
      {index === selected ? (
        <View style={[styles.indicator, options.tabBarIndicatorStyle]} />
      ) : null}
    </Touchable>
  ))
  if (!tabBarScrollEnabled) {
    return (
      <View role="tablist" style={[styles.bar, tabBarStyle]}>
        {items}
      </View>
    )
  }
  return (
    <ScrollView
      ref={bar}
      {...sideways}
      role="tablist"
      // The first tap would only close the keyboard.
      keyboardShouldPersistTaps="handled"
      style={[styles.scrolling, tabBarStyle]}
      contentContainerStyle={styles.bar}
    >
      {items}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  scrolling: { flexGrow: 0, flexShrink: 0 },
  bar: { flexDirection: 'row', paddingHorizontal: Spacing.m - Spacing.s },
  item: { padding: Spacing.s, minHeight: 48, justifyContent: 'center' },
  equal: { flex: 1, alignItems: 'center' },
  label: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xs },
  stacked: { flexDirection: 'column-reverse', gap: 0 },
  text: { fontFamily: FontFamilies.stratum2Bold },
  indicator: {
    position: 'absolute',
    right: Spacing.s,
    bottom: 4,
    left: Spacing.s,
    height: 2,
  },
})
