/*
 * Shows section lists with sticky parts and pull to refresh, and the states a list has when it is
 * empty or loading. Sections imitates a refresh with a timer and counts the completed ones in its
 * header, so the cycle can be followed without a server. The empty states are repeated in boxes of
 * different heights to show how they fit.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { Button } from '#/components/base/Button'
import { Text } from '#/components/base/Text'
import { EmptyResults, MedLoader } from '#/components/lists/EmptyResults'
import { EmptyStateHeader, EmptyStateSubHeader } from '#/components/lists/emptyStateParts'
import { ListItem } from '#/components/lists/ListItem'
import { ListItemDivider } from '#/components/lists/listParts'
import { PrimarySectionList } from '#/components/lists/PrimarySectionList'
import { ThemedRefreshControl } from '#/components/lists/ThemedRefreshControl'
import { VNEmptyList } from '#/components/lists/VNEmptyList'
import { VNSectionList } from '#/components/lists/VNSectionList'
import { FindEvents } from '#/design/icons/FindEvents'
import { Spacing } from '#/design/tokens'
import type { Examples } from './examples.ts'

/**
 * Gives 3 sections of 8 rows. The section title is part of each row's text, as in "Today 1" and
 * "Yesterday 1", which keeps rows unique across sections; the list uses that text as its key.
 */
const sections = ['Today', 'Yesterday', 'Last week'].map((title) => ({
  title,
  data: Array.from({ length: 8 }, (_, i) => `${title} ${i + 1}`),
}))

/**
 * The same list serves both directions: `inverted` is only handed on, and the data keeps its
 * order.
 */
function Sections({ inverted = false }) {
  const [times, setTimes] = useState(0)
  const [refreshing, setRefreshing] = useState(false)
  function refresh() {
    // Must be set as soon as the pull is reported. The refresh control is controlled by this prop,
    // and its indicator would stop at once if `refreshing` stayed false.
    setRefreshing(true)
    setTimeout(() => {
      setRefreshing(false)
      // The updater form adds to the count at the time the timer fires, not to the value captured
      // when the refresh began a second earlier.
      setTimes((before) => before + 1)
    }, 1000)
  }
  return (
    <View style={{ height: 420 }}>
      <VNSectionList
        level={0}
        inverted={inverted}
        sections={sections}
        keyExtractor={(name) => name}
        ItemSeparatorComponent={ListItemDivider}
        renderItem={({ item }) => <ListItem primary={{ title: item }} onPress={() => undefined} />}
        refreshControl={<ThemedRefreshControl refreshing={refreshing} onRefresh={refresh} />}
        renderStickyHeader={<Text style={{ padding: Spacing.m }}>{`Refreshed: ${times}`}</Text>}
        renderStickyFooter={<Text style={{ padding: Spacing.m }}>The footer stays</Text>}
      />
    </View>
  )
}

/** Both levels, while their rows load. */
const loading = () => (
  <View style={{ flexDirection: 'row', height: 200 }}>
    {[0, 1].map((level) => (
      <PrimarySectionList
        key={level}
        level={level}
        sections={[{ title: `Level ${level}`, data: ['First', 'Second'] }]}
        renderSectionHeader={({ section }) => <Text weight="heading">{section.title}</Text>}
        renderItem={({ item }) => <ListItem primary={{ title: item }} />}
        refreshControl={<ThemedRefreshControl refreshing enabled={false} />}
      />
    ))}
  </View>
)

export const moreLists: Examples = {
  // Leaves `inverted` at its default of false; the next entry sets it on the same component.
  VNSectionList: () => <Sections />,
  'VNSectionList, inverted': () => <Sections inverted />,
  'PrimarySectionList, loading': loading,
  // The heights of this entry and the next two are 700, 360 and 250. The content shrinks along
  // with them: the first has a subheader and a button, the second only an icon and a header, and
  // the third adds `loading` to those.
  EmptyResults: () => (
    <View style={{ height: 700 }}>
      <EmptyResults
        icon={<FindEvents size={140} />}
        header="No Events Found"
        subHeader="Try another place or a wider distance."
      >
        <Button>Change filters</Button>
      </EmptyResults>
    </View>
  ),
  'EmptyResults, half a screen': () => (
    <View style={{ height: 360 }}>
      <EmptyResults icon={<FindEvents size={140} />} header="No Events Found" />
    </View>
  ),
  'EmptyResults, little room': () => (
    <View style={{ height: 250 }}>
      <EmptyResults icon={<FindEvents size={140} />} header="Searching" loading />
    </View>
  ),
  'Smaller empty states': () => (
    <View>
      <VNEmptyList text="No Messages" style={{ backgroundColor: 'white' }} />
      <EmptyStateHeader weight="heading">No connections yet</EmptyStateHeader>
      <EmptyStateSubHeader weight="heading">Find your recruiter to begin.</EmptyStateSubHeader>
      <MedLoader />
    </View>
  ),
}
