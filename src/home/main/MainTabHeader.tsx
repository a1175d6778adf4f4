import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { Heading } from '#/components/base/Heading'
import { counted } from '#/core/utils/format'
import { Spacing } from '#/design/tokens'
import { FeaturedContent } from '#/home/recommendations/FeaturedContent'
import {
  selectAreRecommendationsLoading,
  selectFeaturedCards,
} from '#/home/recommendations/selectors'
import { selectHomeSearchMeta, selectIsSearchPending } from '#/home/search/selectors'

/** Above the results: what has been searched for or, without a search, what is recommended. */
export function MainTabHeader() {
  const { searching, total, searchTerm } = useSelector(selectHomeSearchMeta)
  const recommendations = useSelector(selectFeaturedCards)
  const isLoading = useSelector(selectAreRecommendationsLoading)
  const isStarting = useSelector(selectIsSearchPending)
  if (searching) {
    return (
      <Heading scale="s" tone="default" style={styles.heading}>
        {describeResults(total, searchTerm)}
      </Heading>
    )
  }
  return (
    <>
      {(recommendations.length > 0 || isLoading || isStarting) && (
        <FeaturedContent recommendations={recommendations} />
      )}
      <Heading style={styles.heading}>Explore</Heading>
    </>
  )
}

/** Whatever was searched for counts as a filter. The number is missing until it is known. */
function describeResults(total: number | undefined, searchTerm: string | undefined) {
  const results = total === undefined ? 'filtered results' : counted(total, 'filtered result')
  return `${results} found for "${searchTerm}"`
}

const styles = StyleSheet.create({ heading: { padding: Spacing.m } })
