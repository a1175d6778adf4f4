import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { ScrollNav } from '#/components/layout/ScrollNav'
import { analyticsActions } from '#/core/analytics/requests'
import { request } from '#/core/requests/request'
import { DarkPalette } from '#/design/palettes'

interface Tab {
  id: number
  title: string
}

type TrainingTabsProps<Shown extends Tab> = {
  tabs: readonly Shown[]
  active?: Shown
  onSelect: (tab: Shown) => void
  /** What belongs to the active tab. */
  children: ReactNode
}

/** Weeks or modules to choose from, above what the chosen one holds. */
export function TrainingTabs<Shown extends Tab>({
  tabs,
  active,
  onSelect,
  children,
}: TrainingTabsProps<Shown>) {
  const dispatch = useDispatch()
  function select(tab: Shown) {
    onSelect(tab)
    const view = { route: `Training/${tab.title}` }
    dispatch(request(analyticsActions.LOG_PAGE_VIEW, view, { globalErrors: false }))
  }
  return (
    <View style={styles.page}>
      <ScrollNav>
        {tabs.map((tab) => (
          <ScrollNav.Item key={tab.id} isActive={tab.id === active?.id} onPress={() => select(tab)}>
            {tab.title}
          </ScrollNav.Item>
        ))}
      </ScrollNav>
      {/* Another tab starts at its top, and without the video that was playing. */}
      <ScrollView key={active?.id} tabIndex={0}>
        {children}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: DarkPalette.background.level1 },
})
