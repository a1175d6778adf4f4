import type { ReactElement } from 'react'
import { CategoriesFlatList } from '#/components/lists/CategoriesFlatList'
import { LoadState } from '#/components/lists/LoadState'
import { ListItemDivider } from '#/components/lists/listParts'
import { LoadingMore } from '#/home/search/LoadingMore'
import { NoResults } from '#/home/search/NoResults'
import type { SearchResult } from '#/home/search/records'
import type { useSearchResults } from '#/home/search/useSearchResults'

type SearchResultsProps = Omit<ReturnType<typeof useSearchResults>, 'searching'> & {
  /** The plural of what was searched for. */
  what: string
  renderRow: (result: SearchResult) => ReactElement
}

/** What a tab shows in place of its own content while the home page searches for something. */
export function SearchResults({
  what,
  searchKey,
  results,
  load,
  isLoadingMore,
  list,
  renderRow,
}: SearchResultsProps) {
  if (load.state !== 'loaded')
    return <LoadState load={load} what="results" empty={<NoResults what={what} />} />
  return (
    <CategoriesFlatList
      {...list}
      key={searchKey}
      data={results}
      keyExtractor={({ searchId }) => searchId}
      renderItem={({ item }) => renderRow(item)}
      ItemSeparatorComponent={ListItemDivider}
      ListFooterComponent={<LoadingMore isLoading={isLoadingMore} />}
    />
  )
}
