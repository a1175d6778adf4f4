/*
 * Fetches careers by a list of slugs or codes, both through one filter builder.
 */
import { useSelector } from 'react-redux'
import { selectLikedCareers } from '#/careers/selectors'
import { career } from '#/core/cms/operations/careers'
import { listOf } from '#/core/http/schemas'
import { encoded } from '#/core/http/url'
import { useContentQuery } from '#/core/queries/content'
import type { QueryKey } from '#/core/queries/queries'

const COLLECTION = 'vdr-careers-v2'

/** The careers whose field has one of these values; nothing is requested without any. */
function useCareersBy(field: 'slug' | 'vdscCode', values: readonly string[], queryKey: QueryKey) {
  // Numbers the values within one `$in` filter: two codes get the indexes 0 and 1, and a career
  // matches if it has either.
  const filters = values.map((value, at) => encoded`filters[${field}][$in][${at}]=${value}`)
  const query = ['populate=*', 'pagination[pageSize]=500', ...filters].join('&')
  return useContentQuery([COLLECTION, ...queryKey], listOf(career), `${COLLECTION}?${query}`, {
    enabled: values.length > 0,
  })
}

/**
 * The key names no slugs, so a changed like does not by itself start a new cache entry; the guide
 * page filters the cached rows and refetches on focus.
 */
export const useSavedCareers = () =>
  useCareersBy('slug', useSelector(selectLikedCareers), ['savedCareers'])

export const useValdrenCareersList = (codes: readonly string[]) =>
  useCareersBy('vdscCode', codes, ['careerList', ...codes])
