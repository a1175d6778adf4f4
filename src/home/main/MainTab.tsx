import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { PrimaryFlatList } from '#/components/lists/PrimaryFlatList'
import { useListPages } from '#/components/lists/useListPages'
import { request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { MainTabHeader } from '#/home/main/MainTabHeader'
import { SearchHit } from '#/home/main/SearchHit'
import { NoticeBanners } from '#/home/notices/NoticeBanners'
import { noticeActions } from '#/home/notices/requests'
import { selectNotices } from '#/home/notices/selectors'
import { recommendationsActions } from '#/home/recommendations/requests'
import { LoadingMore } from '#/home/search/LoadingMore'
import { NoResults } from '#/home/search/NoResults'
import { VNA_TYPES } from '#/home/search/records'
import { searchActions } from '#/home/search/requests'
import {
  selectIsMoreToSearchByType,
  selectIsSearchPending,
  selectSearchKey,
  selectSearchResultsByType,
} from '#/home/search/selectors'
import { dismissesKeyboard } from '#/home/search/useSearchResults'

/** After a search on another tab there are none left: this tab then starts over. */
const MIN_RESULTS = 10

/** What is new for this user, and everything that there is to find. */
export function MainTab() {
  const dispatch = useDispatch()
  const results = useSelector(selectSearchResultsByType[VNA_TYPES.ALL])
  const hasMore = useSelector(selectIsMoreToSearchByType[VNA_TYPES.ALL])
  const isSearching = useSelector(selectIsSearchPending)
  const searchKey = useSelector(selectSearchKey)
  useCurrentNotices()

  const search = (initial: boolean) => dispatch(request(searchActions.SEARCH, { initial }))
  const loadRecommendations = () =>
    dispatch(request(recommendationsActions.GET_ALL_RECOMMENDATIONS))
  const list = useListPages({
    onMount: loadRecommendations,
    onReconnect(isFocused) {
      loadRecommendations()
      // It would empty the lists of the tab that is being read.
      if (isFocused) search(true)
    },
    onRefocus: loadRecommendations,
    loadType: recommendationsActions.GET_ALL_RECOMMENDATIONS,
    loadNextPage: () => search(results.length < MIN_RESULTS),
    hasMore,
    isLoading: isSearching,
    rowCount: results.length,
    minRows: MIN_RESULTS,
    searchKey,
  })

  return (
    <View style={styles.tab}>
      <ScrollView style={styles.notices}>
        <NoticeBanners />
      </ScrollView>
      {isSearching || results.length > 0 ? (
        <PrimaryFlatList
          {...list}
          {...dismissesKeyboard}
          key={searchKey}
          level={0}
          style={styles.list}
          data={results}
          keyExtractor={({ searchId }) => searchId}
          renderItem={({ item }) => <SearchHit hit={item} />}
          ListHeaderComponent={<MainTabHeader />}
          ListFooterComponent={<LoadingMore isLoading={isSearching && hasMore} />}
        />
      ) : (
        <NoResults what="Results" />
      )}
    </View>
  )
}

function useCurrentNotices() {
  const dispatch = useDispatch()
  const notices = useSelector(selectNotices)
  useLoad(notices, request(noticeActions.GET_NOTICES), { refresh: 'onFocus' })
  useEffect(() => {
    dispatch(request(noticeActions.CLEANUP_ALREADY_READ_NOTICES))
  }, [dispatch])
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  // Many notices would otherwise leave no room for anything else.
  notices: { flexGrow: 0, flexShrink: 0, maxHeight: '40%' },
  list: { flex: 1 },
})
