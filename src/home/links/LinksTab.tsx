import { useDispatch, useSelector } from 'react-redux'
import { CategoriesFlatList } from '#/components/lists/CategoriesFlatList'
import { EmptyResults } from '#/components/lists/EmptyResults'
import { ListItem } from '#/components/lists/ListItem'
import { LoadState } from '#/components/lists/LoadState'
import { ListItemDivider } from '#/components/lists/listParts'
import { ThemedRefreshControl } from '#/components/lists/ThemedRefreshControl'
import { useListPages } from '#/components/lists/useListPages'
import { useRefresh } from '#/components/lists/useRefresh'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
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
        <SearchResults {...found} what="Links" renderRow={(result) => <LinkRow link={result} />} />
      ) : (
        <CategoryList {...categories} />
      )}
    </ThemeProvider>
  )
}

function useLinkCategories() {
  const dispatch = useDispatch()
  const { categories, categoriesCount = 0, loadedCount } = useSelector(selectLink)
  // A page of links may have loaded its own category only.
  const load = useLoad(loadedCount, request(linkActions.GET_LINK_CATEGORIES, { initial: true }), {
    refresh: 'onOpenOnly',
  })
  const isLoading = useSelector(selectIsLoadingLinkCategories)
  const list = useListPages({
    loadNextPage: () => dispatch(request(linkActions.GET_LINK_CATEGORIES)),
    hasMore: loadedCount < categoriesCount,
    isLoading,
    rowCount: loadedCount,
  })
  return { categories, load, list }
}

function CategoryList({ categories, load, list }: ReturnType<typeof useLinkCategories>) {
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
        <LoadState
          load={load}
          what="links"
          loading={null}
          empty={<EmptyResults icon={<FindEvents size={140} />} header="No Links Found" />}
        />
      }
      refreshControl={<ThemedRefreshControl darkBackground {...useRefresh(load)} />}
    />
  )
}
