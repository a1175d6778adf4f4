import { ScrollView, StyleSheet } from 'react-native'
import { Button } from '#/components/base/Button'
import { sideways } from '#/components/layout/sideways'
import { Spacing } from '#/design/tokens'
import { QR_CODE_QUICK_FILTERS, type QuickFilter } from '#/qrcodes/filters'

type QuickFiltersProps = {
  selectedFilters: readonly QuickFilter[]
  onSetFilters: (filters: readonly QuickFilter[]) => void
}

/** A row of chips; any number can be selected. */
export function QuickFilters({ selectedFilters, onSetFilters }: QuickFiltersProps) {
  const isSelected = (filter: QuickFilter) => selectedFilters.some(({ id }) => id === filter.id)
  const toggle = (filter: QuickFilter) =>
    onSetFilters(
      isSelected(filter)
        ? selectedFilters.filter(({ id }) => id !== filter.id)
        : [...selectedFilters, filter],
    )
  return (
    <ScrollView
      {...sideways}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.chips}
    >
      {QR_CODE_QUICK_FILTERS.map((filter) => (
        <QuickFilterButton
          key={filter.id}
          item={filter}
          isSelected={isSelected(filter)}
          onPress={toggle}
        />
      ))}
    </ScrollView>
  )
}

type QuickFilterButtonProps = {
  item: QuickFilter
  isSelected: boolean
  onPress: (item: QuickFilter) => void
}

const QuickFilterButton = ({ item, isSelected, onPress }: QuickFilterButtonProps) => (
  <Button
    variant={isSelected ? 'primary' : 'secondary'}
    width="auto"
    aria-pressed={isSelected}
    accessibilityState={{ selected: isSelected }}
    style={styles.chip}
    onPress={() => onPress(item)}
  >
    {item.name}
  </Button>
)

const styles = StyleSheet.create({
  chips: { gap: Spacing.s, paddingHorizontal: Spacing.m, paddingBottom: Spacing.m },
  chip: { paddingHorizontal: Spacing.m },
})
