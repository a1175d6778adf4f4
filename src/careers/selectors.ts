/*
 * Reads careers, categories and open jobs from the store in the forms that screens need.
 * `selectCareers` is the base of the lists by category, the single career and the similar ones, so
 * its `liked` flags and its order carry over to the first two. Selectors for one category are
 * looked up by slug, while those for a career page are made by each screen from a selector of its
 * own.
 */
import { createSelector } from 'reselect'
import type { Career, OpenJob } from '#/careers/records'
import { careersActions } from '#/careers/requests'
import { createIsLoadingSelector } from '#/core/common/selectors'
import { config } from '#/core/config/config'
import { createSelectorFactory } from '#/core/store/createSelectorFactory'
import type { RootState } from '#/core/store/state'
import { shuffle } from '#/core/utils/shuffle'

const { valdrenCareerPageBase, vdrcHomePage, grwServiceUrl } = config.urls

/** How many careers a career page recommends. */
const MAX_SIMILAR_CAREERS = 3

export const selectCareerCategories = (state: RootState) => state.careers.categories
export const selectLikedCareers = (state: RootState) => state.careers.likedCareers
export const selectAllCareers = (state: RootState) => state.careers.allCareers
export const selectCareerSpecialties = (state: RootState) => state.careers.specialties
const selectOpenJobs = (state: RootState) => state.careers.openJobs
export const selectQualificationsCollections = (state: RootState) =>
  state.careers.qualificationsCollections

export const selectIsLoadingCareersByCategory = createIsLoadingSelector(
  careersActions.SEARCH_CAREERS_BY_CATEGORY,
)

/**
 * Missing details and an empty object both count as no description. As numbers, a described career
 * is 1 and another 0, so subtracting a from b puts the described one first.
 */
const isDescribed = ({ careerInfo }: Career) => Object.keys(careerInfo ?? {}).length > 0

/** All that are loaded: first those with a description, then by title. */
export const selectCareers = createSelector(
  (state: RootState) => state.careers.careers,
  selectLikedCareers,
  (careers, liked) =>
    careers
      .map((career) => ({ ...career, liked: liked.includes(career.slug) }))
      .sort(
        (a, b) => Number(isDescribed(b)) - Number(isDescribed(a)) || a.title.localeCompare(b.title),
      ),
)

/**
 * Sorts a copy, because `sort` works in place and would change the store's own list. Categories
 * that aren't loaded yet give an empty list.
 */
export const selectSortedCareerCategories = createSelector(selectCareerCategories, (categories) =>
  [...(categories ?? [])].sort((a, b) => a.title.localeCompare(b.title)),
)

export const selectCareerCategoryBySlug = createSelectorFactory((slug) =>
  createSelector(selectCareerCategories, (categories) =>
    categories?.find((category) => category.slug === slug),
  ),
)

/**
 * Careers are matched by the category's id, so the category itself must be loaded first; until
 * then the list is empty.
 */
export const selectCareersByCategory = createSelectorFactory((slug) =>
  createSelector(
    selectCareers,
    (state: RootState) => selectCareerCategoryBySlug[slug]?.(state),
    (careers, category) =>
      category ? careers.filter(({ careerCategory }) => careerCategory?.id === category.id) : [],
  ),
)

export const selectCareersCountBySubcategory = createSelectorFactory(
  (slug) => (state: RootState) => state.careers.countByCategory[slug],
)

/** The specialty codes to pick from, after an option for none. */
export const selectVdscOptions = createSelector(selectAllCareers, (careers) => [
  { label: 'No VDSC', value: '', key: '' },
  ...careers
    .flatMap((career) => {
      // An empty array makes `flatMap` leave out a career that has no code.
      const code = career.vdscCode
      return code ? { label: code, value: code, key: code, career } : []
    })
    .sort((a, b) => a.label.localeCompare(b.label)),
])

type Select<T> = (state: RootState) => T

// Each screen makes its own of these, so that two career pages don't evict each other's cache.

export const createCareerSelector = (slugSelector: Select<string | undefined>) =>
  createSelector(selectCareers, slugSelector, (careers, slug) =>
    careers.find((career) => career.slug === slug),
  )

/** Up to three others of the same category. */
export const createSimilarCareersSelector = (careerSelector: Select<Career | undefined>) =>
  createSelector(selectCareers, careerSelector, (careers, career) => {
    const category = career?.careerCategory?.id
    // Without this check, careers that lack a category would match each other, undefined being
    // equal to undefined.
    if (category === undefined) return []
    const others = careers.filter(
      ({ careerCategory, slug }) => careerCategory?.id === category && slug !== career?.slug,
    )
    // The selector keeps its result, so the random pick stays the same until the careers or the
    // current one change. Shuffling during a render would swap the recommendations each time.
    return shuffle(others).slice(0, MAX_SIMILAR_CAREERS)
  })

/** Where the jobs with a career's specialty code are open; undefined until that is known. */
export const createOpenJobsSelector = (careerSelector: Select<Career | undefined>) =>
  createSelector(selectOpenJobs, careerSelector, (openJobs, career): OpenJob[] | undefined => {
    const code = career?.vdscCode ?? ''
    // A code like "constructor" would find what every object has.
    const entry = Object.hasOwn(openJobs, code) ? openJobs[code] : undefined
    if (!entry) return undefined
    const { grw, vd } = entry
    // Without a slug there is no page for this career: its details are left out and the link leads
    // to the base address alone.
    const slug = vd.links?.slug
    const jobs: OpenJob[] = [
      {
        ...(slug ? vd : {}),
        branch: 'Valdren Active Duty',
        branchKey: 'vd',
        fullUrl: valdrenCareerPageBase + (slug ?? ''),
      },
      { branch: 'Valdren Reserve Command', branchKey: 'vdrc', fullUrl: vdrcHomePage },
    ]
    // Falsy without a guard job or without its `url`, as the link is that path added to the site's
    // address.
    const guard = grw?.url && {
      ...grw,
      branch: 'Garrowan',
      branchKey: 'grw' as const,
      fullUrl: grwServiceUrl + grw.url,
    }
    // The guard comes first when it has a job, which makes three entries; otherwise the two
    // Valdren ones remain.
    return guard ? [guard, ...jobs] : jobs
  })
