import { useState } from 'react'
import { useSelector } from 'react-redux'
import { CategoriesFlatList } from '#/components/lists/CategoriesFlatList'
import { EmptyResults } from '#/components/lists/EmptyResults'
import { ListItemDivider } from '#/components/lists/listParts'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { FindEvents } from '#/design/icons/FindEvents'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { LinkRow } from '#/home/links/LinkRow'
import { createLinkCategorySelector } from '#/home/links/selectors'

type Props = ScreenProps<typeof NAV_ROUTES.LINKS_PAGE>

/** The links of one category. */
export function LinksPage({ route }: Props) {
  const slug = route.params?.slug
  const [selectLinks] = useState(() => createLinkCategorySelector(() => slug))
  const links = useSelector(selectLinks)
  return (
    <ThemeProvider palette={LightPalette}>
      <CategoriesFlatList
        data={links}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <LinkRow link={item} />}
        ItemSeparatorComponent={ListItemDivider}
        ListEmptyComponent={
          <EmptyResults icon={<FindEvents size={140} />} header="No Links Found" />
        }
      />
    </ThemeProvider>
  )
}

LinksPage.navigationOptions = ({ route }: Props) => ({
  title: `LINKS | ${route.params?.name ?? ''}`,
  headerPalette: LightPalette,
})
