import type { ReactElement } from 'react'
import type { RefreshControlProps } from 'react-native'
import { CategoriesFlatList } from '#/components/lists/CategoriesFlatList'
import { ListItemDivider } from '#/components/lists/listParts'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { LoadingMore } from '#/home/search/LoadingMore'
import { NoResults } from '#/home/search/NoResults'
import type { SearchResult } from '#/home/search/records'
import type { useSearchResults } from '#/home/search/useSearchResults'

type SearchResultsProps = Omit<ReturnType<typeof useSearchResults>, 'searching'> & {
  /** The plural of what was searched for. */
  what: string
  renderRow: (result: SearchResult) => ReactElement
  refreshControl?: ReactElement<RefreshControlProps>
}

/** What a tab shows in place of its own content while the home page searches for something. */
export function SearchResults({
  what,
  searchKey,
  results,
  isLoading,
  isLoadingMore,
  list,
  renderRow,
  refreshControl,
}: SearchResultsProps) {
  if (results.length === 0 && !isLoading)
    return (
      <ThemeProvider palette={LightPalette}>
        <NoResults what={what} />
      </ThemeProvider>
    )
  return (
    <CategoriesFlatList
      {...list}
      key={searchKey}
      data={results}
      keyExtractor={({ searchId }) => searchId}
      renderItem={({ item }) => renderRow(item)}
      ItemSeparatorComponent={ListItemDivider}
      ListFooterComponent={<LoadingMore isLoading={isLoadingMore} />}
      refreshControl={refreshControl}
    />
  )
}
