import { useSelector } from 'react-redux'
import { CategoriesFlatList } from '#/components/lists/CategoriesFlatList'
import { EmptyResults } from '#/components/lists/EmptyResults'
import { LoadState } from '#/components/lists/LoadState'
import { ListItemDivider } from '#/components/lists/listParts'
import { lightNavigationOptions } from '#/components/navigation/options'
import { inUse } from '#/core/cms/content'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { FindEvents } from '#/design/icons/FindEvents'
import { LinkRow } from '#/home/links/LinkRow'
import { linkActions } from '#/home/links/requests'
import { createLinkCategorySelector } from '#/home/links/selectors'

type Props = ScreenProps<typeof NAV_ROUTES.LINKS_PAGE>

/** The links of one category. */
export function LinksPage({ route }: Props) {
  const slug = route.params?.slug
  const links = useSelector(createLinkCategorySelector(() => slug))
  // The category can be missing: a recommendation may open this page before the tab has loaded it, and
  // after a reload the tab holds only its first page of categories.
  const query = { [inUse('filters[slug][$eq]', 'slug')]: slug }
  const load = useLoad(links, request(linkActions.GET_LINK_CATEGORIES, { query }))
  return (
    <CategoriesFlatList
      data={links}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <LinkRow link={item} />}
      ItemSeparatorComponent={ListItemDivider}
      ListEmptyComponent={
        <LoadState
          load={load}
          what="links"
          empty={<EmptyResults icon={<FindEvents size={140} />} header="No Links Found" />}
        />
      }
    />
  )
}

LinksPage.navigationOptions = ({ route }: Props) => ({
  title: `LINKS | ${route.params?.name ?? ''}`,
  ...lightNavigationOptions,
})
