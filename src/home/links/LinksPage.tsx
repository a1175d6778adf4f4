import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { CategoriesFlatList } from '#/components/lists/CategoriesFlatList'
import { EmptyResults, MedLoader } from '#/components/lists/EmptyResults'
import { ListItemDivider } from '#/components/lists/listParts'
import { inUse } from '#/core/cms/content'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import { FindEvents } from '#/design/icons/FindEvents'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { LinkRow } from '#/home/links/LinkRow'
import { linkActions } from '#/home/links/requests'
import {
  createLinkCategorySelector,
  selectIsLoadingLinkCategories,
  selectLinkCategories,
} from '#/home/links/selectors'

type Props = ScreenProps<typeof NAV_ROUTES.LINKS_PAGE>

/** The links of one category. */
export function LinksPage({ route }: Props) {
  const slug = route.params?.slug
  const [selectLinks] = useState(() => createLinkCategorySelector(() => slug))
  const links = useSelector(selectLinks)
  const isLoading = useSelector(selectIsLoadingLinkCategories)
  useLinkCategory(slug)
  return (
    <ThemeProvider palette={LightPalette}>
      <CategoriesFlatList
        data={links}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <LinkRow link={item} />}
        ItemSeparatorComponent={ListItemDivider}
        ListEmptyComponent={
          isLoading ? (
            <MedLoader />
          ) : (
            <EmptyResults icon={<FindEvents size={140} />} header="No Links Found" />
          )
        }
      />
    </ThemeProvider>
  )
}

LinksPage.navigationOptions = ({ route }: Props) => ({
  title: `LINKS | ${route.params?.name ?? ''}`,
  headerPalette: LightPalette,
})

/**
 * Loads the category when it is missing: a recommendation may open this page, and the tab with all
 * categories drops those after its first page whenever the network is back.
 */
function useLinkCategory(slug: string | undefined) {
  const dispatch = useDispatch()
  const isHeld = useSelector(selectLinkCategories).some((category) => category.slug === slug)
  useEffect(() => {
    if (isHeld || !slug) return
    const query = { [inUse('filters[slug][$eq]', 'slug')]: slug }
    dispatch(request(linkActions.GET_LINK_CATEGORIES, { query }))
  }, [dispatch, isHeld, slug])
}
