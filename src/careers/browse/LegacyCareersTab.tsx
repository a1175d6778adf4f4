/*
 * Shows the search results for careers while a search is on, and the categories otherwise.
 */
import { CareerCategoryList } from '#/careers/browse/CareerCategoryList'
import { CareerSearchResults } from '#/careers/browse/CareerSearchResults'
import { Text } from '#/components/base/Text'
import { VNA_TYPES } from '#/home/search/records'
import { useSearchResults } from '#/home/search/useSearchResults'

/** The service's careers by category, or those that were searched for. */
export function LegacyCareersTab() {
  const { searching, ...found } = useSearchResults(VNA_TYPES.VDR_CAREER)
  // The two views are different components, so each switch unmounts the one that was shown, along
  // with its local state such as the scroll position.
  if (searching) return <CareerSearchResults {...found} />
  return (
    <CareerCategoryList
      heading={
        <Text accessibilityLabel="Careers Heading" weight="heading" tone="contrast" scale="xxl">
          Careers
        </Text>
      }
    />
  )
}
