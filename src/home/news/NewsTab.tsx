import { useDispatch, useSelector } from 'react-redux'
import { EmptyResults } from '#/components/lists/EmptyResults'
import { ListItemDivider } from '#/components/lists/listParts'
import { PrimaryFlatList } from '#/components/lists/PrimaryFlatList'
import { request } from '#/core/requests/request'
import { News } from '#/design/icons/News'
import { NewsRow } from '#/home/news/NewsRow'
import type { NewsItem } from '#/home/news/records'
import { newsActions } from '#/home/news/requests'
import { selectIsNewsLoading, selectNews } from '#/home/news/selectors'
import { LoadingMore } from '#/home/search/LoadingMore'
import { type SearchResult, VNA_TYPES } from '#/home/search/records'
import { useSearchResults } from '#/home/search/useSearchResults'

/** The articles, the newest first, or those that were searched for. */
export function NewsTab() {
  const dispatch = useDispatch()
  const news = useSelector(selectNews)
  const areNewsLoading = useSelector(selectIsNewsLoading)
  const load = () => dispatch(request(newsActions.GET_ALL_NEWS))
  const { searching, searchKey, results, isLoading, isLoadingMore, list } = useSearchResults(
    VNA_TYPES.NEWS,
    {
      onMount: load,
      onReconnect: load,
      onRefocus: load,
      loadType: newsActions.GET_ALL_NEWS,
    },
  )

  const articles = searching ? results : news
  if (areNewsLoading || (searching && isLoading && articles.length === 0))
    return <EmptyResults icon={icon} header="Loading articles..." />
  if (articles.length === 0) return <EmptyResults icon={icon} header="No Articles Found" />
  return (
    <PrimaryFlatList<NewsItem | SearchResult>
      {...list}
      key={searchKey}
      level={0}
      data={articles}
      keyExtractor={(article) =>
        'searchId' in article ? String(article.searchId) : String(article.id)
      }
      renderItem={({ item }) => <NewsRow article={item} />}
      ItemSeparatorComponent={ListItemDivider}
      ListFooterComponent={<LoadingMore isLoading={isLoadingMore} />}
    />
  )
}

const icon = <News size={120} />
