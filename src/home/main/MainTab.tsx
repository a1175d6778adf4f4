import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { LoadState } from '#/components/lists/LoadState'
import { PrimaryFlatList } from '#/components/lists/PrimaryFlatList'
import { request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { MainTabHeader } from '#/home/main/MainTabHeader'
import { SearchHit } from '#/home/main/SearchHit'
import { NoticeBanners } from '#/home/notices/NoticeBanners'
import { noticeActions, selectNotices } from '#/home/notices/slice'
import { recommendationsActions } from '#/home/recommendations/requests'
import { selectRecommendations } from '#/home/recommendations/selectors'
import { LoadingMore } from '#/home/search/LoadingMore'
import { NoResults } from '#/home/search/NoResults'
import { VNA_TYPES } from '#/home/search/records'
import { useSearchResults } from '#/home/search/useSearchResults'

/** What is new for this user, and everything that there is to find. */
export function MainTab() {
  const { searching, results, searchKey, load, isLoadingMore, list } = useSearchResults(
    VNA_TYPES.ALL,
    { isAlwaysShown: true },
  )
  useCurrentNotices()
  useLoad(
    useSelector(selectRecommendations),
    request(recommendationsActions.GET_ALL_RECOMMENDATIONS),
    { refresh: 'onOpen' },
  )

  return (
    <View style={styles.tab}>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.notices}>
        <NoticeBanners />
      </ScrollView>
      {load.state === 'loaded' || load.state === 'loading' ? (
        <PrimaryFlatList
          {...list}
          key={searchKey}
          level={0}
          style={styles.list}
          data={results}
          keyExtractor={({ searchId }) => searchId}
          renderItem={({ item }) => <SearchHit hit={item} />}
          ListHeaderComponent={<MainTabHeader />}
          ListFooterComponent={<LoadingMore isLoading={isLoadingMore} />}
        />
      ) : (
        <LoadState
          load={load}
          what={searching ? 'results' : 'content'}
          empty={<NoResults what="Results" />}
        />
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
