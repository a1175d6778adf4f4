import { requestType } from '#/core/requests/requestType'

export const recommendationsActions = {
  GET_ALL_RECOMMENDATIONS: requestType('GET_ALL_RECOMMENDATIONS'),
}
