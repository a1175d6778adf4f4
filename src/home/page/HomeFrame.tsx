import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { Text } from '#/components/base/Text'
import { SearchBoxWrapper } from '#/components/form/SearchBoxWrapper'
import { TopTabBar, type TopTabOptions } from '#/components/navigation/TopTabBar'
import { Search } from '#/design/icons/Search'
import { LightPalette } from '#/design/palettes'
import { Accessibility, IconSizes } from '#/design/tokens'
import { firstTabOf, SEARCH_LABEL, searchRowStyle, tabsOf } from '#/home/page/tabs'
import { isRecruiterSelector } from '#/profile/selectors'

interface HomeFrameProps {
  selected?: string
  onSelect: (tab: string) => void
}

/** Placeholder that looks like the home page's content, until the code of that has loaded. */
export function HomeFrame({ selected, onSelect }: HomeFrameProps) {
  const isRecruiter = useSelector(isRecruiterSelector)
  const tabs = tabsOf(isRecruiter)
  const name = selected ?? firstTabOf(isRecruiter)
  return (
    <>
      <View style={searchRowStyle}>
        <SearchBoxWrapper>
          <View style={styles.icon}>
            <Search size={IconSizes.m} />
          </View>
          <Text tone="subtle">{SEARCH_LABEL}</Text>
        </SearchBoxWrapper>
      </View>
      <TopTabBar
        tabs={tabs.map(({ name, options }) => ({ name, options: { ...options, ...still } }))}
        selected={tabs.findIndex((tab) => tab.name === name)}
        onPress={onSelect}
      />
      <View style={styles.content} />
    </>
  )
}

/** The bar doesn't scroll yet: the code for that would delay the first screen. */
const still: TopTabOptions = {
  tabBarScrollEnabled: false,
  tabBarItemStyle: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', alignItems: 'stretch' },
}

const styles = StyleSheet.create({
  icon: { width: Accessibility.minWidth, alignItems: 'center' },
  content: { flex: 1, backgroundColor: LightPalette.background.level0 },
})
