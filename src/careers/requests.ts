import type { CareerQualifications } from '#/careers/qualifications/records'
import type {
  Career,
  CareerCategoryRecord,
  CareerReference,
  OpenJobsEntry,
} from '#/careers/records'
import { actionType, requestType } from '#/core/requests/requestType'

export const careersActions = {
  FETCH_CAREER_CATEGORIES: requestType<undefined, { categories: readonly CareerCategoryRecord[] }>(
    'FETCH_CAREER_CATEGORIES',
  ),
  /** Loads more careers of a category, or of the category of a career; `init` starts over. */
  SEARCH_CAREERS_BY_CATEGORY: requestType<
    { category?: CareerCategoryRecord; career?: CareerReference; init?: boolean },
    {
      careers: readonly Career[]
      /** How many careers the category has. */
      count: number
      category: CareerCategoryRecord
      init: boolean
      /** The page that was loaded, if any. */
      page?: number
    }
  >('SEARCH_CAREERS_BY_CATEGORY'),
  /** Single careers, fetched for their pages. */
  ADD_CAREERS: actionType<{ careers: readonly Career[] }>('ADD_CAREERS'),
  GET_ALL_CAREERS: requestType<undefined, Career[]>('GET_ALL_CAREERS'),
  SEARCH_OPEN_JOBS: requestType<{ career: Career }, { vdscCode: string; data: OpenJobsEntry }>(
    'SEARCH_OPEN_JOBS',
  ),
  TOGGLE_CAREER_LIKE: requestType<{ slug: string }>('TOGGLE_CAREER_LIKE'),
  /** The liked careers that the device keeps. */
  RESTORE_LIKED_CAREERS: actionType<{ slugs: readonly string[] }>('RESTORE_LIKED_CAREERS'),
  GET_CAREER_SPECIALTIES: requestType<undefined, { specialties: readonly string[] }>(
    'GET_CAREER_SPECIALTIES',
  ),
  /** A career without its type and code is looked up among those that are loaded. */
  GET_CAREER_QUALIFICATIONS: requestType<
    { career: Partial<Pick<Career, 'slug' | 'vdscCode' | 'mustache'>> },
    { careerQualifications: CareerQualifications }
  >('GET_CAREER_QUALIFICATIONS'),
  /** Counts a career that was opened toward achievements and leaderboard tasks. */
  UPDATE_CAREER_ACHIEVEMENTS: requestType<{ career: Career }>('UPDATE_CAREER_ACHIEVEMENTS'),
  /** A table that the rules of careers look their limits up in. */
  UPDATE_CAREER_QUALIFICATIONS_COLLECTIONS: actionType<{
    payload: { collectionName: string; collection: readonly Record<string, unknown>[] }
  }>('UPDATE_CAREER_QUALIFICATIONS_COLLECTIONS'),
}
