import { useDispatch } from 'react-redux'
import { NavigationService } from '#/core/navigation/NavigationService'
import { HOME_TAB_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { VNA_TYPES, type VnaType } from '#/home/search/records'
import { searchActions } from '#/home/search/requests'
import { keyboard } from '#/platform/keyboard'

/** What a search on each tab finds; on any other it finds everything. */
const homeTabSearchTypes = new Map<string | undefined, VnaType>([
  [HOME_TAB_ROUTES.ALL, VNA_TYPES.ALL],
  [HOME_TAB_ROUTES.VIDEOS, VNA_TYPES.VIDEO],
  [HOME_TAB_ROUTES.CAREERS, VNA_TYPES.VDR_CAREER],
  [HOME_TAB_ROUTES.FAQ, VNA_TYPES.FAQ],
  [HOME_TAB_ROUTES.EVENTS, VNA_TYPES.EVENT],
  [HOME_TAB_ROUTES.NEWS, VNA_TYPES.NEWS],
  [HOME_TAB_ROUTES.GAMES, VNA_TYPES.GAME],
  [HOME_TAB_ROUTES.LINKS, VNA_TYPES.VN_LINK],
])

/**
 * Returns a function that searches for what the form holds, on the tab that is shown. The dashboard has
 * no place for results, so with `showsResults` the first tab opens instead.
 */
export function useHomeSearch() {
  const dispatch = useDispatch()
  return ({ showsResults = true } = {}) => {
    const tab = NavigationService.getCurrentRoute()?.name
    if (showsResults && tab === HOME_TAB_ROUTES.DASHBOARD)
      NavigationService.navigate(HOME_TAB_ROUTES.ALL)
    const type = homeTabSearchTypes.get(tab) ?? VNA_TYPES.ALL
    dispatch(request(searchActions.SEARCH, { type, initial: true }))
    keyboard.dismiss()
  }
}
