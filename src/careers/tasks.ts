/*
 * Loads careers, their categories, open jobs and qualification rules on request, and keeps the
 * liked careers on the device. The sagas read the careers state, call a service where they need
 * one and put a success or a plain action, which the slice merges into the state. Some end early,
 * without a success, when there is nothing to load. `likedCareers` lives outside the state and has
 * to be read into it before it is written, because writing replaces the whole list. `careerSagas`
 * connects the sagas to their actions.
 */
import { call, put, select, takeLatest } from 'typed-redux-saga'
import type { QualificationRule, VdscQualifications } from '#/careers/qualifications/records'
import { getRulesByCareerType, parseVdscQualifications } from '#/careers/qualifications/rules'
import type { CareerCategoryRecord } from '#/careers/records'
import { careersActions } from '#/careers/requests'
import { searchGuardCareers } from '#/careers/searchGuardCareers'
import { selectCareerSpecialties, selectLikedCareers } from '#/careers/selectors'
import { authActions } from '#/core/auth/actions'
import { selectHasSession, selectIsAuthenticated } from '#/core/auth/selectors'
import { CmsService } from '#/core/cms/CmsService'
import { deviceRecord } from '#/core/device/deviceRecord'
import { texts } from '#/core/http/schemas'
import { navigate } from '#/core/navigation/requests'
import { MODAL_ROUTES } from '#/core/navigation/routes'
import { reporter } from '#/core/reporting/reporter'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { everyRequest, latestRequest } from '#/core/requests/register'
import { action } from '#/core/requests/requestType'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import { SafeSaga } from '#/core/requests/SafeSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import type { RootState } from '#/core/store/state'
import { achievementActions, selectAchievements } from '#/leaderboard/achievements/slice'

const selectCareersState = (state: RootState) => state.careers

const fetchCareerCategories = new AsyncSaga(
  careersActions.FETCH_CAREER_CATEGORIES,
  function* (): SagaGenerator {
    // An empty list is truthy as well, so only the initial null leads to a call.
    if ((yield* select(selectCareersState)).categories) return
    const { data } = yield* CmsService.getCareerCategories()
    yield* put(fetchCareerCategories.success({ categories: data.data }))
  },
)

/** Loads a single career by its slug, and returns its category; nothing when there is no such career. */
function* loadCareer(slug: string): SagaGenerator<CareerCategoryRecord | undefined> {
  // An empty answer leaves `career` undefined. A career without a category is still added to the
  // state, but the search that asked for it then ends.
  const [career] = (yield* CmsService.getCareerBySlug(slug)).data.data
  if (!career) return undefined
  yield* put(action(careersActions.ADD_CAREERS, { careers: [career] }))
  return career.careerCategory
}

const searchCareersByCategory = new AsyncSaga(
  careersActions.SEARCH_CAREERS_BY_CATEGORY,
  function* ({ params: { career, init = false, ...params } }): SagaGenerator {
    const category = career ? yield* loadCareer(career.slug) : params.category
    if (!category) return

    const { careers, countByCategory, pageByCategory } = yield* select(selectCareersState)
    // Counted after `loadCareer` has put its action, so a career opened by its slug is included. A
    // page may bring it again, but the slice merges by slug.
    const loaded = careers.filter(({ careerCategory }) => careerCategory?.id === category.id).length
    // Undefined before the first page and 0 for an empty category; either way `isEnough` is false
    // and the service is asked.
    const known = countByCategory[category.slug]
    // With `init`, paging starts over at page 1, and the slice drops the category's old careers as
    // it adds the new ones.
    const lastPage = init ? 0 : (pageByCategory[category.slug] ?? 0)
    // An opened career needs the others of its category as recommendations: one page will do.
    const isEnough = Boolean(known) && (loaded >= Number(known) || Boolean(career && lastPage))
    // With 30 known and 10 loaded from page 1, a plain search goes on to page 2, while an opened
    // career stops here. With 30 loaded, both stop.
    if (!init && isEnough) {
      const count = Number(known)
      // The empty list adds no careers, and without a `page` the slice keeps the last page it has.
      yield* put(searchCareersByCategory.success({ careers: [], count, category, init }))
      return
    }

    const page = lastPage + 1
    const { data, meta } = (yield* CmsService.searchCareers({
      'filters[careerCategory][id][$eq]': category.id,
      'pagination[page]': page > 1 ? page : undefined,
    })).data
    const total = meta?.pagination?.total ?? data.length
    // Behind the last page there is nothing more, whatever the service counts.
    const count = page > 1 && data.length === 0 ? loaded : total
    // If the service counts 26 but page 3 is empty with 25 loaded, `count` is 25. The next search
    // then finds enough loaded and stops asking.
    yield* put(searchCareersByCategory.success({ careers: data, count, category, init, page }))
  },
)

export const getAllCareers = new AsyncSaga(
  careersActions.GET_ALL_CAREERS,
  function* (): SagaGenerator {
    const { data } = yield* CmsService.getAllCareers()
    yield* put(getAllCareers.success(data.data))
  },
).catchWith('Error requesting careers')

const searchOpenJobs = new AsyncSaga(
  careersActions.SEARCH_OPEN_JOBS,
  function* ({ params: { career } }): SagaGenerator {
    const vdscCode = career.vdscCode ?? ''
    const [grw] = yield* searchGuardCareers(vdscCode)
    // The slice files the result under the code, so careers that share a code share one entry, and
    // the later search replaces the earlier.
    yield* put(searchOpenJobs.success({ vdscCode, data: { grw, vd: career } }))
  },
)

/** The slugs of the liked careers. */
const likedCareers = deviceRecord<readonly string[]>('LIKED_CAREERS_SLUGS', [], texts)

/**
 * The flag is set by the action, after the read. A read that throws leaves it false, so the next
 * call tries again.
 */
function* restoreLikedCareers(): SagaGenerator {
  if ((yield* select(selectCareersState)).hasRestoredLikes) return
  const slugs = yield* call(likedCareers.read)
  yield* put(action(careersActions.RESTORE_LIKED_CAREERS, { slugs }))
}

/**
 * The updater ignores what the device holds and returns the list of the state, so call this only
 * after `restoreLikedCareers` has succeeded.
 */
function* storeLikedCareers(): SagaGenerator {
  const slugs = yield* select(selectLikedCareers)
  yield* call(() => likedCareers.change(() => slugs))
}

/** Restores the likes when a session starts. A failure is retried before the next like is stored. */
function* restoreLikesOfSession(): SagaGenerator {
  if (!(yield* select(selectHasSession))) return
  try {
    // Read before restoring, since afterwards the list also holds the stored slugs and no longer
    // tells whether a guest liked anything.
    const likedAsGuest = yield* select(selectLikedCareers)
    yield* restoreLikedCareers()
    if (likedAsGuest.length > 0) yield* storeLikedCareers()
  } catch (error) {
    // An error that left this saga would end the `takeLatest` watcher that forked it.
    reporter.captureException(error)
  }
}

/** The request itself has toggled the like; this stores it. */
const toggleCareerLike = new SafeSaga(
  careersActions.TOGGLE_CAREER_LIKE,
  function* (): SagaGenerator {
    // The reducer has already toggled a guest's like, so it stays in the state but isn't stored
    // here.
    if (!(yield* select(selectIsAuthenticated))) {
      yield* put(navigate(MODAL_ROUTES.ENCOURAGE_LOGIN_MODAL))
      return
    }
    // Without this, the next line would overwrite the likes of earlier sessions.
    yield* restoreLikedCareers()
    yield* storeLikedCareers()
  },
)

const defaultSpecialties = [
  'Science, Technology, Engineering, Math',
  'Healthcare',
  'Divinity, Theology, Ministry',
  'Jurisprudence',
  'Other',
]

const getCareerSpecialties = new AsyncSaga(
  careersActions.GET_CAREER_SPECIALTIES,
  function* (): SagaGenerator {
    // Only null or undefined brings in the defaults; an empty list is passed on as it is.
    const specialties = (yield* select(selectCareerSpecialties)) ?? defaultSpecialties
    yield* put(getCareerSpecialties.success({ specialties }))
  },
)

/** The requirements of a specialty code. The service also finds codes that only contain this one. */
function* getVdscQualifications(
  code: string | undefined,
): SagaGenerator<VdscQualifications | undefined> {
  if (!code) return undefined
  // Asked for "1A", the service may list "11A" first, so an exact match is preferred. Without one
  // the first entry is used, and an empty answer gives undefined.
  const entries = (yield* CmsService.getCareerQualifications(code)).data.data
  return entries.find(({ vdsc }) => vdsc === code) ?? entries[0]
}

function* loadCollections(rules: readonly QualificationRule[]): SagaGenerator {
  const { qualificationsCollections: loaded } = yield* select(selectCareersState)
  // Rules without a collection add nothing, and the set has each name once. That is why the
  // `loaded` snapshot from before the loop is enough.
  const needed = new Set(rules.flatMap(({ dependsOn }) => dependsOn?.collection || []))
  for (const collectionName of needed) {
    if (loaded[collectionName]) continue
    const { data: collection } = yield* CmsService.getCollection(collectionName)
    const payload = { collectionName, collection }
    yield* put(action(careersActions.UPDATE_CAREER_QUALIFICATIONS_COLLECTIONS, { payload }))
  }
}

export const getCareerQualifications = new AsyncSaga(
  careersActions.GET_CAREER_QUALIFICATIONS,
  function* ({ params }): SagaGenerator {
    const { slug, ...given } = params.career
    const isNameOnly = !given.vdscCode && !given.mustache
    const { careers } = yield* select(selectCareersState)
    // A caller that gives a code or a type is taken at its word; otherwise the career must already
    // be in the state.
    const career = isNameOnly ? careers.find((each) => each.slug === slug) : given
    // Without the career's type there are no rules, and everybody would qualify.
    if (!career) return

    const vdscRules = parseVdscQualifications(yield* getVdscQualifications(career.vdscCode))
    const evaluatedQualifications = [...getRulesByCareerType(career.mustache), ...vdscRules]
    // The tables must be in the state before the success below, because the rules look their
    // limits up in them.
    yield* loadCollections(evaluatedQualifications)
    // The slug decides where the slice puts the rules: on the loaded career with that slug, or
    // else in `qualifications`.
    const careerQualifications = { slug, evaluatedQualifications }
    yield* put(getCareerQualifications.success({ careerQualifications }))
  },
)

const updateCareerAchievements = new AsyncSaga(
  careersActions.UPDATE_CAREER_ACHIEVEMENTS,
  function* ({ params: { career } }): SagaGenerator {
    // An achievement matches by the career's slug or by one shared subcategory; one without
    // details never matches.
    const achievements = (yield* select(selectAchievements)).filter(
      ({ category, details }) =>
        category === 'career' &&
        (details?.slugs?.includes(career.slug) ||
          details?.subCategories?.some((each) => career.subCategories?.includes(each))),
    )
    yield* runAsyncSaga(achievementActions.CHECK_USER_ACHIEVEMENTS, {
      achievements,
      achievementData: career.vdscCode,
    })
  },
  { quietOffline: true },
).catchWith('Error updating career achievements')

export function* careerSagas(): SagaGenerator {
  yield* latestRequest(
    fetchCareerCategories,
    searchCareersByCategory,
    getAllCareers,
    searchOpenJobs,
    toggleCareerLike,
    getCareerSpecialties,
    getCareerQualifications,
  )
  yield* everyRequest(updateCareerAchievements)
  // A new INIT_AUTH cancels a restore that is still running.
  yield* takeLatest(authActions.INIT_AUTH as string, restoreLikesOfSession)
}
