import { requestType } from '#/core/requests/requestType'
import type { Recommendation } from '#/home/recommendations/records'

export const recommendationsActions = {
  GET_ALL_RECOMMENDATIONS: requestType<undefined, readonly Recommendation[]>(
    'GET_ALL_RECOMMENDATIONS',
  ),
  /** Opens what a recommendation leads to. */
  GO_TO_RECOMMENDATION: requestType<{
    route: string
    params?: Readonly<Record<string, unknown>> | null
  }>('GO_TO_RECOMMENDATION'),
}
