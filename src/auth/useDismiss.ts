import { useNavigation } from '@react-navigation/core'
import { useDispatch } from 'react-redux'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'

/** Goes back, or to the splash page when there is no previous screen. */
export function useDismiss(): () => void {
  const navigation = useNavigation()
  const dispatch = useDispatch()
  return () => {
    if (navigation.canGoBack()) navigation.goBack()
    else dispatch(navigate(NAV_ROUTES.SPLASH_PAGE))
  }
}
