import { useSelector } from 'react-redux'
import type { Career } from '#/careers/records'
import { selectLikedCareers } from '#/careers/selectors'
import { newCms } from '#/core/cms/content'
import { career } from '#/core/cms/operations/careers'
import { listOf, recordOf } from '#/core/http/schemas'
import { encoded } from '#/core/http/url'
import { getPublic } from '#/core/queries/backend'
import { type QueryKey, useQuery } from '#/core/queries/queries'
import type { Training } from '#/training/records'

const COLLECTION = 'vdr-careers-v2'

const found = recordOf({ data: listOf(career) })

/** The careers whose field has one of these values; nothing is requested without any. */
function useCareersBy(field: 'slug' | 'vdscCode', values: readonly string[], queryKey: QueryKey) {
  const filters = values.map((value, at) => encoded`filters[${field}][$in][${at}]=${value}`)
  return useQuery({
    queryKey: [COLLECTION, ...queryKey],
    queryFn: async (): Promise<Career[]> => {
      const query = ['populate=*', 'pagination[pageSize]=500', ...filters].join('&')
      return (await getPublic(found, newCms(`${COLLECTION}?${query}`))).data
    },
    enabled: values.length > 0,
  })
}

export const useSavedCareers = () =>
  useCareersBy('slug', useSelector(selectLikedCareers), ['savedCareers'])

export const useQualifiedCareers = (training?: Training | null) =>
  useCareersBy('vdscCode', training?.qualifiedSpecialtyCodes ?? [], ['qualifiedCareers'])

export const useValdrenCareersList = (codes: readonly string[]) =>
  useCareersBy('vdscCode', codes, ['careerList', ...codes])
