/*
 * Shows one component's fields of work as picture tiles, and opens the career list for the tile
 * pressed or, from the footer, for all of them. The route says which component it is, and
 * useCareerFilters supplies the tiles along with the load state. Loading is shown in the header,
 * so the empty list adds no indicator of its own. The layout has two columns, or one where space
 * is cramped.
 */
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { ComponentPageHeader, titleOfCareers } from '#/careers/components/ComponentPageHeader'
import { useCareerFilters } from '#/careers/components/queries'
import type { CareerFilter } from '#/careers/components/records'
import { halvaneCareers } from '#/careers/routes'
import { Button } from '#/components/base/Button'
import { useIsCramped } from '#/components/base/fontScale'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { CategoriesFlatList } from '#/components/lists/CategoriesFlatList'
import { LoadState } from '#/components/lists/LoadState'
import { RemoteImage } from '#/components/media/RemoteImage'
import { newCms } from '#/core/cms/content'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { DarkPalette, LightPalette, withOpacity } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'

type PageProps = ScreenProps<(typeof NAV_ROUTES)['CAREER_CATEGORIES_PAGE']>

/** The fields of work of one component of the service, as tiles. */
export function CareerCategoriesPage({ route }: PageProps) {
  // Without route parameters both values come from the same default, so the slogan fits the
  // component.
  const { component, slogan } = route.params ?? halvaneCareers
  const dispatch = useDispatch()
  const { list, load, isLoading } = useCareerFilters(component)
  const columns = useIsCramped() ? 1 : 2
  // The footer calls this without a category, which the list page takes as all careers of the
  // component.
  const openList = (category?: string) =>
    dispatch(navigate(NAV_ROUTES.CAREER_LIST_PAGE, { component, category }))
  // The column count is also the key, so a change of it mounts a new list. With one column the
  // side padding moves from the row wrapper to the item, because FlatList refuses a wrapper style
  // there. With two, each item takes half the width, so a last tile without a neighbour doesn't
  // stretch over the row.
  return (
    <CategoriesFlatList
      {...list}
      // A FlatList can't change its number of columns.
      key={columns}
      numColumns={columns}
      renderItem={({ item }) => (
        <View style={columns > 1 ? styles.half : styles.row}>
          <CareerCategory {...item} onPress={() => openList(item.title)} />
        </View>
      )}
      keyboardDismissMode="on-drag"
      columnWrapperStyle={columns > 1 && styles.row}
      ListHeaderComponent={<ComponentPageHeader heading={slogan} isLoading={isLoading} />}
      ListEmptyComponent={<LoadState load={load} what="categories" loading={null} />}
      ListFooterComponent={
        <View style={styles.footer}>
          <Button variant="secondary" onPress={() => openList()}>
            Load All Careers
          </Button>
        </View>
      }
    />
  )
}

// Worked out from the route alone, so the title is there before anything has loaded. The component
// may be missing here, as the page's default is not applied.
CareerCategoriesPage.navigationOptions = ({ route }: PageProps) => ({
  title: titleOfCareers(route.params?.component),
  palette: LightPalette,
})

/** Up to here "COMMUNICATIONS" fits into a tile that is as wide as the smallest phones. */
const MAX_FONT_SCALE = 2

/**
 * The label keeps the title's own case, although the tile shows it in capitals. The order of the
 * layers matters: the picture lies lowest, the half-transparent cover dims it, and the title comes
 * last so that it is drawn over both. Without an image name the tile's background shows through
 * the cover instead.
 */
const CareerCategory = ({ title, imageName, onPress }: CareerFilter & { onPress: () => void }) => (
  <Touchable accessibilityLabel={title} style={styles.cell} onPress={onPress}>
    <View style={styles.tile}>
      <RemoteImage
        accessibilityLabel=""
        source={imageName ? newCms(`s3/${imageName}`) : undefined}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.cover} />
      <ThemeProvider palette={DarkPalette}>
        <Text
          weight="heading"
          tone="contrast"
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          style={styles.title}
        >
          {title.toUpperCase()}
        </Text>
      </ThemeProvider>
    </View>
  </Touchable>
)

/**
 * The tile clips its content because the picture fills it absolutely and would otherwise stick
 * out. A cell's height of 165 includes its padding, which makes the gaps between tiles.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: Spacing.s },
  half: { width: '50%' },
  cell: { height: 165, padding: Spacing.xs },
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: Spacing.s,
    overflow: 'hidden',
    backgroundColor: DarkPalette.background.level1,
  },
  cover: {
    position: 'absolute',
    inset: 0,
    backgroundColor: withOpacity(DarkPalette.background.level0, 0.5),
  },
  title: { textAlign: 'center' },
  footer: { padding: Spacing.m },
})
