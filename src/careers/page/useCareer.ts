import { useMemo } from 'react'
import { useSelector } from 'react-redux'
import { createEvaluatedUserQualificationsSelector } from '#/careers/qualifications/selectors'
import { careersActions } from '#/careers/requests'
import {
  createCareerSelector,
  createOpenJobsSelector,
  createSimilarCareersSelector,
} from '#/careers/selectors'
import { dateEndOf } from '#/core/dates/dates'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import type { RootState } from '#/core/store/state'
import { useNow } from '#/core/useNow'
import { createIsUserQualifiedSelector } from '#/profile/selectors'

/** A career of the store, and whether the signed-in user qualifies for it. */
export function useQualifiedCareer(slug: string | undefined) {
  const today = dateEndOf(useNow(), 'day').getTime()
  // Selectors of its own, so that two career pages don't evict each other's results.
  const selectors = useMemo(() => {
    const career = createCareerSelector(() => slug)
    const results = createEvaluatedUserQualificationsSelector(career, today)
    return { career, results, isQualified: createIsUserQualifiedSelector(results) }
  }, [slug, today])
  return {
    career: useSelector(selectors.career),
    results: useSelector(selectors.results),
    isQualified: useSelector(selectors.isQualified),
  }
}

/** A career with what its page recommends, loaded as far as the store lacks it. */
export function useCareer(slug: string | undefined) {
  const qualified = useQualifiedCareer(slug)
  const selectors = useMemo(() => {
    const career = createCareerSelector(() => slug)
    return { similar: createSimilarCareersSelector(career), jobs: createOpenJobsSelector(career) }
  }, [slug])
  return {
    ...qualified,
    load: useLoadedCareer(slug, qualified.career?.careerCategory?.slug),
    similarCareers: useSelector(selectors.similar),
    openJobs: useSelector(selectors.jobs),
  }
}

/** Loads the career of this slug, and the first careers of its category. */
function useLoadedCareer(slug: string | undefined, category = '') {
  const hasCategory = useSelector(
    ({ careers }: RootState) => careers.countByCategory[category] !== undefined,
  )
  const { SEARCH_CAREERS_BY_CATEGORY } = careersActions
  return useLoad(
    hasCategory,
    slug
      ? request(SEARCH_CAREERS_BY_CATEGORY, { career: { slug }, init: false }, noLoadingOverlay)
      : null,
  )
}
