import { useSelector } from 'react-redux'
import { EmptyResults } from '#/components/lists/EmptyResults'
import { LoadState } from '#/components/lists/LoadState'
import { ListItemDivider } from '#/components/lists/listParts'
import { PrimaryFlatList } from '#/components/lists/PrimaryFlatList'
import { request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { News } from '#/design/icons/News'
import { NewsRow } from '#/home/news/NewsRow'
import { type NewsItem, newsActions, selectNews } from '#/home/news/slice'
import { LoadingMore } from '#/home/search/LoadingMore'
import { type SearchResult, VNA_TYPES } from '#/home/search/records'
import { useSearchResults } from '#/home/search/useSearchResults'

/** The articles, the newest first, or those that were searched for. */
export function NewsTab() {
  const news = useSelector(selectNews)
  const newsLoad = useLoad(news, request(newsActions.GET_ALL_NEWS), { refresh: 'onOpen' })
  const { searching, searchKey, results, isLoadingMore, list, ...found } = useSearchResults(
    VNA_TYPES.NEWS,
  )
  const load = searching ? found.load : newsLoad
  if (load.state !== 'loaded')
    return (
      <LoadState
        load={load}
        what="articles"
        loading={<EmptyResults icon={icon} header="Loading articles..." />}
        empty={<EmptyResults icon={icon} header="No Articles Found" />}
      />
    )
  return (
    <PrimaryFlatList<NewsItem | SearchResult>
      {...list}
      key={searchKey}
      level={0}
      data={searching ? results : news}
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
