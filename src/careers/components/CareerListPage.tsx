/*
 * Lists a component's careers as plain rows, narrowed to a category if the route names one, and
 * opens the career that is pressed. The hook supplies both the rows and the load state; the header
 * shows that loading is under way, and the empty list shows the other states.
 */
import { useDispatch } from 'react-redux'
import { ComponentPageHeader, titleOfCareers } from '#/careers/components/ComponentPageHeader'
import { useCareers } from '#/careers/components/queries'
import { halvaneCareers } from '#/careers/routes'
import { CategoriesFlatList } from '#/components/lists/CategoriesFlatList'
import { ListItem } from '#/components/lists/ListItem'
import { LoadState } from '#/components/lists/LoadState'
import { ListItemDivider } from '#/components/lists/listParts'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'

type PageProps = ScreenProps<(typeof NAV_ROUTES)['CAREER_LIST_PAGE']>

/** The careers of one component of the service, all or those of one category. */
export function CareerListPage({ route }: PageProps) {
  // Only the component has a default. A missing category stays undefined, which asks for all
  // careers and leaves the header without a heading.
  const { component = halvaneCareers.component, category } = route.params ?? {}
  const dispatch = useDispatch()
  const { list, load, isLoading } = useCareers(component, category)
  // The whole career goes along as a route parameter, not just a slug, so the next page has the
  // record at once.
  return (
    <CategoriesFlatList
      {...list}
      renderItem={({ item: career }) => (
        <ListItem
          primary={{ title: career.title }}
          onPress={() => dispatch(navigate(NAV_ROUTES.NEW_CAREER_PAGE, { career }))}
        />
      )}
      ItemSeparatorComponent={ListItemDivider}
      keyboardDismissMode="on-drag"
      ListHeaderComponent={<ComponentPageHeader heading={category} isLoading={isLoading} />}
      ListEmptyComponent={<LoadState load={load} what="careers" loading={null} />}
    />
  )
}

// Reads the raw parameters, which may be absent altogether, so titleOfCareers has to cope with an
// undefined component and category.
CareerListPage.navigationOptions = ({ route: { params } }: PageProps) => ({
  title: titleOfCareers(params?.component, params?.category),
})
