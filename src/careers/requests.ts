import type { Career } from '#/careers/records'
import { requestType } from '#/core/requests/requestType'

export const careersActions = {
  GET_ALL_CAREERS: requestType<undefined, Career[]>('GET_ALL_CAREERS'),
  GET_CAREER_SPECIALTIES: requestType<undefined, { specialties: readonly string[] }>(
    'GET_CAREER_SPECIALTIES',
  ),
  GET_CAREER_QUALIFICATIONS: requestType<{ career: { category?: string; slug?: string } }>(
    'GET_CAREER_QUALIFICATIONS',
  ),
}
