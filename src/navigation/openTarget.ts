import { NavigationService } from '#/core/navigation/NavigationService'
import type { NavigateParams } from '#/core/navigation/requests'

/** Opens a screen, replacing an open one of the same route, so that copies don't pile up. */
export const openTarget = ({ route, params }: NavigateParams) =>
  NavigationService.navigateAnew(route, params)
