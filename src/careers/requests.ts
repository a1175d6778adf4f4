import type { Career, CareerCategoryRecord } from '#/careers/records'
import { requestType } from '#/core/requests/requestType'

export const careersActions = {
  GET_ALL_CAREERS: requestType<undefined, Career[]>('GET_ALL_CAREERS'),
  GET_CAREER_SPECIALTIES: requestType<undefined, { specialties: readonly string[] }>(
    'GET_CAREER_SPECIALTIES',
  ),
  GET_CAREER_QUALIFICATIONS: requestType<{ career: { category?: string; slug?: string } }>(
    'GET_CAREER_QUALIFICATIONS',
  ),
  /** Loads more careers of a category, or of the category of a career; `init` starts over. */
  SEARCH_CAREERS_BY_CATEGORY: requestType<
    { category?: CareerCategoryRecord; career?: object; init?: boolean },
    { careers: readonly Career[]; count: number; category: CareerCategoryRecord; init: boolean }
  >('SEARCH_CAREERS_BY_CATEGORY'),
  /** Counts a career that was opened toward achievements and leaderboard tasks. */
  UPDATE_CAREER_ACHIEVEMENTS: requestType<{ career: Career }>('UPDATE_CAREER_ACHIEVEMENTS'),
}
