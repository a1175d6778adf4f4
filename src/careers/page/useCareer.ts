import { useEffect, useMemo, useRef } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { createEvaluatedUserQualificationsSelector } from '#/careers/qualifications/selectors'
import { careersActions } from '#/careers/requests'
import {
  createCareerSelector,
  createOpenJobsSelector,
  createSimilarCareersSelector,
  selectIsLoadingCareersByCategory,
} from '#/careers/selectors'
import { selectIsOnline } from '#/core/common/selectors'
import { noLoadingOverlay, request } from '#/core/requests/request'
import type { RootState } from '#/core/store/state'
import { createIsUserQualifiedSelector } from '#/profile/selectors'

/** A career of the store, and whether the signed-in user qualifies for it. */
export function useQualifiedCareer(slug: string | undefined) {
  // Selectors of its own, so that two career pages don't evict each other's results.
  const selectors = useMemo(() => {
    const career = createCareerSelector(() => slug)
    const results = createEvaluatedUserQualificationsSelector(career)
    return { career, results, isQualified: createIsUserQualifiedSelector(results) }
  }, [slug])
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
    ...useLoadedCareer(slug, qualified.career?.careerCategory?.slug),
    similarCareers: useSelector(selectors.similar),
    openJobs: useSelector(selectors.jobs),
  }
}

/**
 * Loads the career of this slug and the first careers of its category, unless the screen that opened
 * the page is loading them already. After a failure it tries again when the network is back.
 */
function useLoadedCareer(slug: string | undefined, category: string | undefined) {
  const dispatch = useDispatch()
  const isOnline = useSelector(selectIsOnline)
  const isLoading = useSelector(selectIsLoadingCareersByCategory)
  const isMissing = useSelector(
    ({ careers }: RootState) => !category || careers.countByCategory[category] === undefined,
  )
  const requested = useRef<string>(null)
  useEffect(() => {
    const key = `${slug} ${isOnline}`
    if (!slug || isLoading || !isMissing || requested.current === key) return
    requested.current = key
    dispatch(requestCareer(slug))
  }, [dispatch, slug, isOnline, isLoading, isMissing])
  return { isLoading, retry: () => slug && dispatch(requestCareer(slug)) }
}

const requestCareer = (slug: string) =>
  request(
    careersActions.SEARCH_CAREERS_BY_CATEGORY,
    { career: { slug }, init: false },
    noLoadingOverlay,
  )
