/*
 * Lists the subcategories of the menu node that arrives in the route's parameters, one pressable
 * row for each. A row either opens a page of its own or leads to another list, for which its node
 * is handed on as the new route parameter, so the tree is walked without looking anything up in
 * the store. The store only decides whether progress chips are shown.
 */
import { useDispatch, useSelector } from 'react-redux'
import { navigate, navigationActions } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import { LightPalette } from '#/design/palettes'
import { chipTypes, ProgressChip } from '#/training/landing/ProgressChip'
import { ChipContainer, ResourceListWrapper, ResourceRow } from '#/training/landing/ResourceRow'
import { shouldShowDashboardSelector } from '#/training/selectors'

const { RESOURCE_LIST_PAGE, RESOURCE_SUB_CATEGORY_LIST_PAGE } = NAV_ROUTES

type Props = ScreenProps<typeof RESOURCE_LIST_PAGE | typeof RESOURCE_SUB_CATEGORY_LIST_PAGE>

/** The children of a node of the menu tree; the second page is for the level below the first. */
export function ResourceListPage({ route }: Props) {
  const dispatch = useDispatch()
  const showProgressChips = useSelector(shouldShowDashboardSelector)
  return (
    <ResourceListWrapper>
      {route.params.resource.subCategories?.map((resource) => {
        const { id, name, view } = resource
        // Undefined for a group, which has no view, and for a view without a chip type; the row
        // then gets an empty container.
        const chip = view && chipTypes[view]
        // A node with a view is a leaf and is opened without parameters; a node without one is a
        // group, whose children the next list needs.
        const open = view
          ? request(navigationActions.NAVIGATE, { route: view })
          : navigate(RESOURCE_SUB_CATEGORY_LIST_PAGE, { resource })
        return (
          <ResourceRow key={id} name={name} onPress={() => dispatch(open)}>
            {showProgressChips && (
              <ChipContainer>{chip && <ProgressChip type={chip} />}</ChipContainer>
            )}
          </ResourceRow>
        )
      })}
    </ResourceListWrapper>
  )
}

ResourceListPage.navigationOptions = ({ route }: Props) => ({
  title: route.params.resource.name,
  palette: LightPalette,
})
