import { Record, type RecordOf } from 'immutable'
import type { CareerQualifications } from '#/careers/qualifications/records'
import type { Career, CareerCategoryRecord, OpenJobsEntry } from '#/careers/records'
import { careersActions } from '#/careers/requests'
import type { ActionType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import { uniqueArrayOfLatestValuesByProp } from '#/core/utils/merge'

type BySlug<T> = Readonly<{ [slug: string]: T | undefined }>

interface CareersFields {
  /** Null until they are fetched. */
  categories: readonly CareerCategoryRecord[] | null
  /** The careers that were browsed, without duplicates. */
  careers: readonly Career[]
  /** How many careers the service has in a category. */
  countByCategory: BySlug<number>
  /** The last page that was loaded of a category. */
  pageByCategory: BySlug<number>
  /** Every career there is, for pickers of specialty codes. */
  allCareers: readonly Career[]
  /** Their slugs, in the order in which they were liked. */
  likedCareers: readonly string[]
  /** Whether `likedCareers` includes those that the device keeps. */
  hasRestoredLikes: boolean
  /** The fields of study that a degree can be in; null until they are requested. */
  specialties: readonly string[] | null
  /** The last loaded rules of a career that isn't in `careers`. */
  qualifications: CareerQualifications | null
  /** The tables that rules look their limits up in, by collection. */
  qualificationsCollections: BySlug<readonly { [field: string]: unknown }[]>
  /** By specialty code. */
  openJobs: BySlug<OpenJobsEntry>
}

export type CareersState = RecordOf<CareersFields>

declare module '#/core/store/state' {
  interface RootState {
    careers: CareersState
  }
}

export const CareersState = Record<CareersFields>({
  categories: null,
  careers: [],
  countByCategory: {},
  pageByCategory: {},
  allCareers: [],
  likedCareers: [],
  hasRestoredLikes: false,
  specialties: null,
  qualifications: null,
  qualificationsCollections: {},
  openJobs: {},
})

const mergeCareers = uniqueArrayOfLatestValuesByProp<Career>(({ slug }) => slug)

type Toggle = ActionType<{ params: { slug: string } }>

export const careers = slice(CareersState(), (on) => {
  on(careersActions.FETCH_CAREER_CATEGORIES, (state, { categories }) => state.merge({ categories }))

  on(
    careersActions.SEARCH_CAREERS_BY_CATEGORY,
    (state, { careers: found, count, category, init, page }) => {
      const { id, slug } = category
      const kept = init
        ? state.careers.filter(({ careerCategory }) => careerCategory?.id !== id)
        : state.careers
      return state.merge({
        careers: mergeCareers(kept, found),
        countByCategory: { ...state.countByCategory, [slug]: count },
        pageByCategory: page ? { ...state.pageByCategory, [slug]: page } : state.pageByCategory,
      })
    },
  )
  on.action(careersActions.ADD_CAREERS, (state, { careers: added }) =>
    state.merge({ careers: mergeCareers(state.careers, added) }),
  )

  on(careersActions.GET_ALL_CAREERS, (state, allCareers) => state.merge({ allCareers }))
  on(careersActions.GET_CAREER_SPECIALTIES, (state, { specialties }) =>
    state.merge({ specialties }),
  )
  on(careersActions.SEARCH_OPEN_JOBS, (state, { vdscCode, data }) =>
    state.merge({ openJobs: { ...state.openJobs, [vdscCode]: data } }),
  )

  // An optimistic update: the request toggles the like, so that the star changes at once.
  on.action(careersActions.TOGGLE_CAREER_LIKE as string as Toggle, (state, { params: { slug } }) =>
    state.update('likedCareers', (liked) =>
      liked.includes(slug) ? liked.filter((each) => each !== slug) : [...liked, slug],
    ),
  )
  on.action(careersActions.RESTORE_LIKED_CAREERS, (state, { slugs }) =>
    // A second read may have begun before the user took a like back.
    state.hasRestoredLikes
      ? state
      : state.merge({
          likedCareers: [...new Set([...slugs, ...state.likedCareers])],
          hasRestoredLikes: true,
        }),
  )

  on(careersActions.GET_CAREER_QUALIFICATIONS, (state, { careerQualifications }) => {
    const { slug } = careerQualifications
    const isLoaded = Boolean(slug) && state.careers.some((career) => career.slug === slug)
    return isLoaded
      ? state.merge({
          careers: state.careers.map((career) =>
            career.slug === slug ? { ...career, careerQualifications } : career,
          ),
        })
      : state.merge({ qualifications: careerQualifications })
  })
  on.action(
    careersActions.UPDATE_CAREER_QUALIFICATIONS_COLLECTIONS,
    (state, { payload: { collectionName, collection } }) =>
      state.merge({
        qualificationsCollections: {
          ...state.qualificationsCollections,
          [collectionName]: collection,
        },
      }),
  )
})
