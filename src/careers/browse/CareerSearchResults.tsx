/*
 * Shows the careers found by a search as cards that open a career's page by its slug. The caller
 * runs the search and hands over its state, while the found careers themselves are read from the
 * store. Until the load state is "loaded", that state takes the place of the whole list.
 */
import { StyleSheet } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { createSelector } from 'reselect'
import { CareerCard } from '#/careers/CareerCard'
import { CategoriesFlatList } from '#/components/lists/CategoriesFlatList'
import { LoadState } from '#/components/lists/LoadState'
import { career } from '#/core/cms/operations/careers'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { Spacing } from '#/design/tokens'
import { LoadingMore } from '#/home/search/LoadingMore'
import { NoResults } from '#/home/search/NoResults'
import { VNA_TYPES } from '#/home/search/records'
import { resultsAs } from '#/home/search/resultsAs'
import { selectSearchResultsByType } from '#/home/search/selectors'
import type { useSearchResults } from '#/home/search/useSearchResults'

/**
 * Made once for the module, so that its memoized result survives renders: the list gets the same
 * array until the stored results change.
 */
const selectFoundCareers = createSelector(
  selectSearchResultsByType[VNA_TYPES.VDR_CAREER],
  resultsAs(career),
)

/**
 * Derived from the hook's return type, so a change to what the hook returns shows up here as a
 * type error.
 */
type CareerSearchResultsProps = Pick<
  ReturnType<typeof useSearchResults>,
  'searchKey' | 'load' | 'isLoadingMore' | 'list'
>

/** The careers that the home page's search has found. Their page loads what a result lacks. */
export function CareerSearchResults({
  searchKey,
  load,
  isLoadingMore,
  list,
}: CareerSearchResultsProps) {
  const dispatch = useDispatch()
  const careers = useSelector(selectFoundCareers)
  if (load.state !== 'loaded')
    return <LoadState load={load} what="results" empty={<NoResults what="Careers" />} />
  // The search key is the list's React key: a new one mounts a new list, which starts at the top
  // instead of at the old scroll position. The props after the spread win over those in "list".
  return (
    <CategoriesFlatList
      {...list}
      key={searchKey}
      data={careers}
      keyExtractor={({ slug }) => slug}
      contentContainerStyle={styles.cards}
      renderItem={({ item }) => (
        <CareerCard
          career={item}
          onPress={() => dispatch(navigate(NAV_ROUTES.CAREER_PAGE, { slug: item.slug }))}
        />
      )}
      ListFooterComponent={<LoadingMore isLoading={isLoadingMore} />}
    />
  )
}

const styles = StyleSheet.create({ cards: { gap: Spacing.m, padding: Spacing.s } })
