import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { CornerButton } from '#/components/base/CornerButton'
import { LiveText } from '#/components/base/LiveText'
import { fieldOf } from '#/components/form/Field'
import { useFormValues } from '#/components/form/Form'
import { MAX_LENGTH } from '#/components/form/limits'
import { RenderSearchBox } from '#/components/form/SearchBox'
import { UnreadIndicator } from '#/components/navigation/TabsNavigatorButton'
import { SearchInputContainer } from '#/components/panels/searchParts'
import { Options } from '#/design/icons/Options'
import { Accessibility, Spacing } from '#/design/tokens'
import { SEARCH_LABEL, searchRowStyle } from '#/home/page/tabs'
import type { HomeFilters } from '#/home/search/records'
import {
  searchKeyOf,
  selectHomeSearchMeta,
  selectIsSearchLoading,
  selectSearchKey,
  selectSearchSummary,
} from '#/home/search/selectors'

const Field = fieldOf<HomeFilters>()

interface SearchRowProps {
  onSearch: () => void
  onClear: () => void
  /** Without it there is nothing to filter. */
  onOpenFilters?: () => void
}

export function SearchRow({ onSearch, onClear, onOpenFilters }: SearchRowProps) {
  const { filtered } = useSelector(selectHomeSearchMeta)
  const searchKey = searchKeyOf(useFormValues<HomeFilters>())
  // Until the new results are there, the tabs show the last ones.
  const isForOthers = useSelector(selectSearchKey) !== searchKey
  const isSearching = useSelector(selectIsSearchLoading) && isForOthers
  return (
    <View style={searchRowStyle}>
      <LiveText hidden>{useSelector(selectSearchSummary)}</LiveText>
      <SearchInputContainer>
        <Field
          name="search"
          component={RenderSearchBox}
          placeholder={SEARCH_LABEL}
          accessibilityLabel={SEARCH_LABEL}
          maxLength={MAX_LENGTH.LONG}
          onSubmitEditing={onSearch}
          onClear={onClear}
          isSearching={isSearching}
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
    </View>
  )
}

const styles = StyleSheet.create({
  filters: { paddingVertical: 0, marginRight: -Spacing.m },
  mark: { top: -Spacing.xs, right: -Spacing.xs },
})
