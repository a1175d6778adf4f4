import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useSelector } from 'react-redux'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { LARGEST_IN_BARS } from '#/components/navigation/sizes'
import { TabsNavigatorButton, UnreadIndicator } from '#/components/navigation/TabsNavigatorButton'
import { useIsKeyboardVisible } from '#/core/device/useIsKeyboardVisible'
import type { RootState } from '#/core/store/state'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { BorderRadius, IconSizes, Spacing } from '#/design/tokens'
import { type Tab, tabs } from '#/navigation/tabs/tabs'

const HEIGHT = 60
/** The line along the top edge. */
const LINE = 1
/** The width that the names of five tabs need at their normal size. */
const NAMES = 300

type TabBarProps = {
  /** Route names, from left to right. */
  names: readonly string[]
  selected?: string
  onPress: (name: string) => void
}

export function TabBar({ names, selected, onPress }: TabBarProps) {
  const { bottom } = useSafeAreaInsets()
  const height = HEIGHT + bottom
  // Keeps its height behind the keyboard: otherwise each focused field would cause a new layout.
  if (useIsKeyboardVisible()) return <View style={{ height }} />
  return (
    <ThemeProvider palette={LightPalette}>
      <View role="tablist" style={[styles.bar, { height }]}>
        {names.map((name) => {
          const tab = tabs.get(name)
          return tab ? (
            <TabButton
              key={name}
              tab={tab}
              name={name}
              focused={name === selected}
              bottom={bottom}
              onPress={onPress}
            />
          ) : null
        })}
      </View>
    </ThemeProvider>
  )
}

type TabButtonProps = Pick<TabBarProps, 'onPress'> & {
  tab: Tab
  name: string
  focused: boolean
  bottom: number
}

const none = () => 0

function TabButton({ tab, name, focused, bottom, onPress }: TabButtonProps) {
  const { title, icon: Icon, floating, unread = none } = tab
  const largest = Math.min(useWindowDimensions().width / NAMES, LARGEST_IN_BARS)
  const hasUnread = useSelector((state: RootState) => unread(state) > 0)
  const tone = focused ? 'action' : 'default'
  return (
    <Touchable
      role="tab"
      aria-selected={focused}
      accessibilityLabel={`Bottom Menu ${title} Option`}
      style={[
        styles.item,
        floating && styles.floating,
        { minHeight: HEIGHT + bottom, paddingBottom: bottom + Spacing.s },
      ]}
      onPress={() => onPress(name)}
    >
      {floating ? <View style={[styles.opening, { height: HEIGHT + bottom - LINE }]} /> : null}
      <TabsNavigatorButton floating={floating}>
        <Icon tone={tone} size={floating ? 2 * IconSizes.m : IconSizes.m} />
        {hasUnread ? <UnreadIndicator /> : null}
      </TabsNavigatorButton>
      <Text scale="s" tone={tone} numberOfLines={1} maxFontSizeMultiplier={Math.max(largest, 1)}>
        {title}
      </Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    backgroundColor: LightPalette.background.level0,
  },
  item: {
    // Long names take the room that short ones leave.
    flexGrow: 1,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    borderTopWidth: LINE,
    borderColor: DarkPalette.background.tabBar,
    backgroundColor: LightPalette.background.level0,
  },
  // Rises out of the bar.
  floating: {
    // With 'flex-end' phones would not let it grow beyond the bar's fixed height.
    justifyContent: 'flex-start',
    paddingTop: Spacing.xs,
    borderLeftWidth: LINE,
    borderRightWidth: LINE,
    borderTopLeftRadius: BorderRadius,
    borderTopRightRadius: BorderRadius,
  },
  // Covers the sides of that outline within the bar, so that they end at the bar's own line.
  opening: {
    position: 'absolute',
    bottom: 0,
    left: -LINE,
    right: -LINE,
    backgroundColor: LightPalette.background.level0,
  },
})
