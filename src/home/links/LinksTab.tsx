import { useDispatch, useSelector } from 'react-redux'
import { CategoriesFlatList } from '#/components/lists/CategoriesFlatList'
import { EmptyResults } from '#/components/lists/EmptyResults'
import { ListItem } from '#/components/lists/ListItem'
import { ListItemDivider } from '#/components/lists/listParts'
import { ThemedRefreshControl } from '#/components/lists/ThemedRefreshControl'
import { useListPages } from '#/components/lists/useListPages'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { FindEvents } from '#/design/icons/FindEvents'
import { DarkPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { LinkRow } from '#/home/links/LinkRow'
import { linkActions } from '#/home/links/requests'
import { selectIsLoadingLinkCategories, selectLink } from '#/home/links/selectors'
import { VNA_TYPES } from '#/home/search/records'
import { SearchResults } from '#/home/search/SearchResults'
import { dismissesKeyboard, useSearchResults } from '#/home/search/useSearchResults'

/** Categories of links, or the links that were searched for. */
export function LinksTab() {
  const { searching, ...found } = useSearchResults(VNA_TYPES.VN_LINK)
  const categories = useLinkCategories()
  return (
    <ThemeProvider palette={DarkPalette}>
      {searching ? (
        <SearchResults
          {...found}
          what="Links"
          refreshControl={
            <ThemedRefreshControl darkBackground enabled={false} refreshing={found.isLoading} />
          }
          renderRow={(result) => <LinkRow link={result} />}
        />
      ) : (
        <CategoryList {...categories} />
      )}
    </ThemeProvider>
  )
}

function useLinkCategories() {
  const dispatch = useDispatch()
  const { categories, categoriesCount = 0, loadedCount } = useSelector(selectLink)
  const isLoading = useSelector(selectIsLoadingLinkCategories)
  const loadNextPage = () => dispatch(request(linkActions.GET_LINK_CATEGORIES))
  const reload = () => {
    dispatch(request(linkActions.GET_LINK_CATEGORIES, { initial: true }))
  }
  const list = useListPages({
    onMount: reload,
    onReconnect: reload,
    onRefocus: loadNextPage,
    loadType: linkActions.GET_LINK_CATEGORIES,
    loadNextPage,
    hasMore: loadedCount < categoriesCount,
    isLoading,
    rowCount: loadedCount,
  })
  return { categories, isLoading, reload, list }
}

function CategoryList({
  categories,
  isLoading,
  reload,
  list,
}: ReturnType<typeof useLinkCategories>) {
  const dispatch = useDispatch()
  return (
    <CategoriesFlatList
      {...list}
      {...dismissesKeyboard}
      data={categories}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item: { name, slug } }) => (
        <ListItem
          primary={{ title: name }}
          onPress={() => dispatch(navigate(NAV_ROUTES.LINKS_PAGE, { slug, name }))}
        />
      )}
      ItemSeparatorComponent={ListItemDivider}
      ListEmptyComponent={
        isLoading ? undefined : (
          <EmptyResults icon={<FindEvents size={140} />} header="No Links Found" />
        )
      }
      refreshControl={
        <ThemedRefreshControl darkBackground refreshing={isLoading} onRefresh={reload} />
      }
    />
  )
}
