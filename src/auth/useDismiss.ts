import { useNavigation } from '@react-navigation/core'
import { useDispatch } from 'react-redux'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'

/** Leads back to the screen before, or to the first of the signed-out ones. */
export function useDismiss(): () => void {
  const navigation = useNavigation()
  const dispatch = useDispatch()
  return () => {
    if (navigation.canGoBack()) navigation.goBack()
    else dispatch(navigate(NAV_ROUTES.SPLASH_PAGE))
  }
}
