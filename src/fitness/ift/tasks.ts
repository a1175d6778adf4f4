/*
 * Carries out the requests of the test: it keeps the career selection on the device, loads the
 * requirement sets, and loads and sends attempts. Each `AsyncSaga` handles one request and puts
 * its `success`, whose value the slice stores. The career selection is the exception, as it
 * reaches the state through SET_CAREER_SELECTION. The two exported sagas at the end of each half
 * register the handlers, and a handler that is not listed there would not run.
 */
import { call, put, select, takeEvery } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { selectSessionUserId } from '#/core/auth/selectors'
import { LOCAL_IFT_REQUIREMENTS } from '#/core/cache/keys'
import { LocalCache } from '#/core/cache/LocalCache'
import { CmsService } from '#/core/cms/CmsService'
import { iftRequirementSets } from '#/core/cms/operations/fitness'
import { successToast } from '#/core/common/actions'
import { LocalStorageService } from '#/core/device/LocalStorageService'
import { queuedOfflineAction } from '#/core/offline/actions'
import { reporter } from '#/core/reporting/reporter'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { refetchIfStale } from '#/core/requests/refetchIfStale'
import { everyRequest, latestRequest } from '#/core/requests/register'
import { noLoadingOverlay } from '#/core/requests/request'
import { action } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { careerPaths, type IftCareerSelection } from '#/fitness/ift/records'
import { iftActions as actions } from '#/fitness/ift/requests'
import { attemptOf, selectSentAttempts } from '#/fitness/ift/selectors'

/**
 * The selection is stored as two entries, which are read and written one after the other.
 */
const LOCAL_IFT_CAREER_PATH = 'LOCAL_IFT_CAREER_PATH'
const LOCAL_IFT_CAREER_FIELD = 'LOCAL_IFT_CAREER_FIELD'

const setSelection = (payload: IftCareerSelection) =>
  action(actions.SET_CAREER_SELECTION, { payload })

const getCareerSelection = new AsyncSaga(actions.GET_CAREER_SELECTION, function* (): SagaGenerator {
  const path = yield* call(LocalStorageService.get, LOCAL_IFT_CAREER_PATH)
  const field = yield* call(LocalStorageService.get, LOCAL_IFT_CAREER_FIELD)
  const { ENLISTED, OFFICER } = careerPaths
  // Any stored path other than "Officer", and also none, counts as "Enlisted".
  const selection = { careerPath: path === OFFICER ? OFFICER : ENLISTED, careerField: field ?? '' }
  yield* put(getCareerSelection.success(selection))
  // The slice does not listen for the result of GET_CAREER_SELECTION, so without this action the
  // form would keep its null.
  yield* put(setSelection(selection))
}).catchWith('Error getting career selection')

const updateCareerSelection = new AsyncSaga(
  actions.UPDATE_CAREER_SELECTION,
  function* ({ params }): SagaGenerator {
    // The state changes before the device is written to, so the screens need not wait for the
    // storage, and the selection holds for this session even if the writing fails.
    yield* put(setSelection(params))
    yield* call(LocalStorageService.set, LOCAL_IFT_CAREER_PATH, params.careerPath)
    yield* call(LocalStorageService.set, LOCAL_IFT_CAREER_FIELD, params.careerField)
    yield* put(updateCareerSelection.success())
  },
  noLoadingOverlay,
)

/** An entry that can't be read counts as none: it would otherwise block the test for good. */
async function readCachedSets() {
  // The `await` has to be inside the `try`: it makes a failed read end in the `catch`, just as
  // text that is not valid JSON does.
  try {
    const text = await LocalCache.get(LOCAL_IFT_REQUIREMENTS)
    return text ? iftRequirementSets(JSON.parse(text)) : undefined
  } catch {
    return undefined
  }
}

/** A cached copy shows at once, and is only replaced on the device: the test must not change midway. */
const getIftRequirements = new AsyncSaga(actions.GET_IFT_REQUIREMENTS, function* (): SagaGenerator {
  const cached = yield* call(readCachedSets)
  if (cached) yield* put(getIftRequirements.success(cached))

  // Asked for even when a cached copy is shown, so that the copy is up to date the next time.
  const { data: answered } = (yield* CmsService.getIftRequirements()).data
  // An empty answer must not overwrite a usable copy on the device.
  if (!answered?.length) return
  // `selectPosition` takes the steps by their index, so they have to lie in their order: 3, 1, 2
  // becomes 1, 2, 3. The list is copied first because `sort` changes it in place.
  const sets = answered.map(({ careerPath, careerField, requirements }) => ({
    careerPath,
    careerField,
    requirements: [...requirements].sort((a, b) => a.order - b.order),
  }))
  // With a cached copy, the new sets are shown only when this request runs again and reads them
  // from the device.
  if (!cached) yield* put(getIftRequirements.success(sets))
  // Has its own `catch` because the sets are already loaded here: a failed write should not count
  // as a failed load.
  try {
    yield* call(LocalCache.set, LOCAL_IFT_REQUIREMENTS, JSON.stringify(sets))
  } catch (error) {
    // On a full device the test works without a copy.
    reporter.captureException(error)
  }
}).catchWith('Error getting IFT Requirements')

export function* iftFormSagas(): SagaGenerator {
  yield* latestRequest(getCareerSelection, updateCareerSelection, getIftRequirements)
}

const getIftAttempts = new AsyncSaga(actions.GET_IFT_ATTEMPTS, function* (): SagaGenerator {
  const userId = yield* select(selectSessionUserId)
  // Guests have no attempts to load.
  if (!userId) return
  // The success below empties `sentAttempts`. An answer from before the last attempt was saved
  // would therefore make that attempt vanish from the history, which is why the sent attempts are
  // passed along.
  const { data } = yield* refetchIfStale(selectSentAttempts, () =>
    ApiService.getIftAttempts(userId),
  )
  yield* put(getIftAttempts.success(data.data))
}).catchWith('Error getting IFT attempts')

const getIftRecruitAttempts = new AsyncSaga(
  actions.GET_IFT_RECRUIT_ATTEMPTS,
  function* ({ params: { userId } }): SagaGenerator {
    const { data } = yield* ApiService.getIftAttempts(userId)
    // The id goes with the attempts because the slice files them by user.
    yield* put(getIftRecruitAttempts.success({ userId, attempts: data.data }))
  },
).catchWith("Error getting Recruit's IFT attempts")

/** Guests keep their results only until the next test. */
const completeIft = new AsyncSaga(
  actions.COMPLETE_IFT,
  function* ({ params }): SagaGenerator {
    const userId = yield* select(selectSessionUserId)
    if (userId) {
      // The backend has other names for these fields: the requirements, which carry the user's
      // results, are sent as `results`.
      const { careerField, careerPath: careerPathType, requirements: results } = params.test
      const attempt = { careerFieldGroup: careerField, careerPathType, results }
      yield* ApiService.createIftAttempts(userId, attempt)
    }
    // Reached only when the sending did not throw. The attempt is built from the request itself,
    // so the history can show it without loading again; for a guest the result is undefined and
    // the slice adds nothing.
    yield* put(completeIft.success(userId ? attemptOf(params) : undefined))
  },
  { globalLoad: false, retryOnFail: true, lane: 'ift' },
).catchWith('Error saving IFT attempt')

function* completeIftQueuedOffline(): SagaGenerator {
  yield* put(successToast('Added to Queue', 'Your results will be saved when you are online'))
}

export function* iftExerciseSagas(): SagaGenerator {
  yield* latestRequest(getIftAttempts, getIftRecruitAttempts)
  // `takeLatest` would cancel all but the last test when the offline queue sends several.
  yield* everyRequest(completeIft)
  // Each test that is queued gets its own message.
  yield* takeEvery(queuedOfflineAction(actions.COMPLETE_IFT), completeIftQueuedOffline)
}
