import { requestType } from '#/core/requests/requestType'

export const careersActions = {
  GET_CAREER_QUALIFICATIONS: requestType<{ career: { category?: string; slug?: string } }>(
    'GET_CAREER_QUALIFICATIONS',
  ),
}
