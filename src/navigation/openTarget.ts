import { NavigationService } from '#/core/navigation/NavigationService'
import type { NavigateParams } from '#/core/navigation/requests'

/** Opens a screen in the place of another of its kind, so that they don't pile up. */
export function openTarget({ route, params }: NavigateParams) {
  if (NavigationService.getCurrentRoute()?.name === route)
    NavigationService.replaceAndNavigate(route, params)
  else NavigationService.navigate(route, params)
}
