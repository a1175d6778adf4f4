import { useDispatch } from 'react-redux'
import { CareerCategoryList } from '#/careers/browse/CareerCategoryList'
import { careersActions } from '#/careers/requests'
import { valdrenSlogan } from '#/careers/routes'
import { Text } from '#/components/base/Text'
import { useListPages } from '#/components/lists/useListPages'
import { noLoadingOverlay, request } from '#/core/requests/request'

/** The service's careers by category, on a page of their own. */
export function ValdrenCareersPage() {
  const dispatch = useDispatch()
  const load = () =>
    dispatch(request(careersActions.FETCH_CAREER_CATEGORIES, undefined, noLoadingOverlay))
  useListPages({ onMount: load, onReconnect: load, onFocusOffline: load })
  return (
    <CareerCategoryList
      heading={
        <Text weight="heading" tone="contrast" scale="xl">
          {valdrenSlogan}
        </Text>
      }
    />
  )
}

ValdrenCareersPage.navigationOptions = { title: 'Valdren Careers' }
