import { useDispatch, useSelector } from 'react-redux'
import { CareerCategoryList } from '#/careers/browse/CareerCategoryList'
import { CareerSearchResults } from '#/careers/browse/CareerSearchResults'
import { careersActions } from '#/careers/requests'
import { selectIsLoading } from '#/careers/selectors'
import { Text } from '#/components/base/Text'
import { ThemedRefreshControl } from '#/components/lists/ThemedRefreshControl'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { VNA_TYPES } from '#/home/search/records'
import { useSearchResults } from '#/home/search/useSearchResults'

/** The service's careers by category, or those that were searched for. */
export function LegacyCareersTab() {
  const dispatch = useDispatch()
  const load = () =>
    dispatch(request(careersActions.FETCH_CAREER_CATEGORIES, undefined, noLoadingOverlay))
  const { searching, ...found } = useSearchResults(VNA_TYPES.VDR_CAREER, {
    onMount: load,
    onReconnect: load,
    onRefocus: load,
    loadType: careersActions.FETCH_CAREER_CATEGORIES,
  })
  const isLoading = useSelector(selectIsLoading)
  if (searching) return <CareerSearchResults {...found} />
  return (
    <CareerCategoryList
      heading={
        <Text accessibilityLabel="Careers Heading" weight="heading" tone="contrast" scale="xxl">
          Careers
        </Text>
      }
      refreshControl={
        <ThemedRefreshControl darkBackground enabled={false} refreshing={isLoading} />
      }
    />
  )
}
