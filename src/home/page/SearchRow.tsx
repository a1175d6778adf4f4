import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { CornerButton } from '#/components/base/CornerButton'
import { fieldOf } from '#/components/form/Field'
import { MAX_LENGTH } from '#/components/form/limits'
import { RenderSearchBox } from '#/components/form/SearchBox'
import { UnreadIndicator } from '#/components/navigation/TabsNavigatorButton'
import { SearchContainer, SearchInputContainer } from '#/components/panels/searchParts'
import { Options } from '#/design/icons/Options'
import { Accessibility, Spacing } from '#/design/tokens'
import type { HomeFilters } from '#/home/search/records'
import { selectHomeSearchMeta } from '#/home/search/selectors'

const Field = fieldOf<HomeFilters>()

const LABEL = 'Search Vantor App'

interface SearchRowProps {
  onSearch: () => void
  /** Without it there is nothing to filter. */
  onOpenFilters?: () => void
}

export function SearchRow({ onSearch, onOpenFilters }: SearchRowProps) {
  const { filtered } = useSelector(selectHomeSearchMeta)
  return (
    <SearchContainer style={styles.row}>
      <SearchInputContainer>
        <Field
          name="search"
          component={RenderSearchBox}
          placeholder={LABEL}
          accessibilityLabel={LABEL}
          maxLength={MAX_LENGTH.LONG}
          onSubmitEditing={onSearch}
          onClear={onSearch}
        />
      </SearchInputContainer>
      {onOpenFilters ? (
        <CornerButton
          accessibilityLabel="Set Search Filters"
          height={Accessibility.minHeight}
          style={styles.filters}
          onPress={onOpenFilters}
        >
          <View>
            <Options size={22} />
            {filtered.events ? <UnreadIndicator style={styles.mark} /> : null}
          </View>
        </CornerButton>
      ) : null}
    </SearchContainer>
  )
}

const styles = StyleSheet.create({
  row: { paddingRight: Spacing.m, paddingVertical: Spacing.s },
  filters: { paddingVertical: 0, marginRight: -Spacing.m },
  mark: { top: -Spacing.xs, right: -Spacing.xs },
})
