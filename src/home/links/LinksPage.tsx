import { useState } from 'react'
import { useSelector } from 'react-redux'
import { ListItemDivider } from '#/components/lists/listParts'
import { PrimaryFlatList } from '#/components/lists/PrimaryFlatList'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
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
      <PrimaryFlatList
        level={0}
        data={links}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <LinkRow link={item} />}
        ItemSeparatorComponent={ListItemDivider}
      />
    </ThemeProvider>
  )
}

LinksPage.navigationOptions = ({ route }: Props) => ({
  title: `LINKS | ${route.params?.name ?? ''}`,
  headerPalette: LightPalette,
})
