/*
 * Fetches the content of the training pages: questions, packing lists, the packing list PDF and
 * personal finances. Each task asks CmsService and puts the result as the success of its own
 * request, from where it reaches the store. Questions differ in that those already held are used
 * again. Each of the other three turns a failure into an error with a text of its own.
 */
import { put, select } from 'typed-redux-saga'
import { CmsService } from '#/core/cms/CmsService'
import { config } from '#/core/config/config'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import { SagaError } from '#/core/requests/SagaError'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { awaitingTrainingActions as actions } from '#/training/requests'
import { selectAllQuestions } from '#/training/selectors'

/** The new content service sends all questions as one page. */
const MAX_QUESTIONS = 1000

const fetchAllQuestions = new AsyncSaga(actions.FETCH_ALL_QUESTIONS, function* (): SagaGenerator {
  // An empty list counts as not loaded, so it is fetched again. Held questions still end the
  // request with a success, only without the network.
  const held = yield* select(selectAllQuestions)
  yield* put(fetchAllQuestions.success(held.length ? held : yield* readQuestions()))
})

function* readQuestions() {
  // The other service takes two calls: one for the number of questions, then one that asks for
  // exactly that many.
  const count = config.features.useNewCms
    ? MAX_QUESTIONS
    : (yield* CmsService.getAllQuestionsCount()).data
  return (yield* CmsService.getAllQuestions(count)).data
}

const fetchPackingLists = new AsyncSaga(actions.FETCH_PACKING_LISTS, function* (): SagaGenerator {
  const { data } = yield* CmsService.fetchPackingLists()
  yield* put(fetchPackingLists.success(data))
}).catch(function* (): SagaGenerator {
  const failure = {
    title: 'Failed to Get Packing Lists',
    message: 'Packing Lists could not be retrieved.',
  }
  yield* put(fetchPackingLists.error(new SagaError(failure)))
})

const getBmtPackingListPdf = new AsyncSaga(
  actions.GET_BMT_PACKING_LIST_PDF,
  function* (): SagaGenerator {
    const { data } = (yield* CmsService.getPackingListPdf()).data
    // An answer without data puts no success, so nothing replaces what is held.
    if (data) yield* put(getBmtPackingListPdf.success(data))
  },
).catch(function* (error): SagaGenerator {
  // Anything can be thrown in JavaScript, so a value that is no Error is turned into text.
  const cause = error instanceof Error ? error.message : String(error)
  yield* put(getBmtPackingListPdf.error(`Error getting packing list PDF: ${cause}`, false))
})

const getPersonalFinances = new AsyncSaga(
  actions.GET_PERSONAL_FINANCES,
  function* (): SagaGenerator {
    const { data } = yield* CmsService.getPersonalFinances()
    if (data) yield* put(getPersonalFinances.success(data))
  },
).catchWith('Error getting Personal Finances.')

export function* trainingContentSagas(): SagaGenerator {
  yield* latestRequest(
    fetchAllQuestions,
    fetchPackingLists,
    getBmtPackingListPdf,
    getPersonalFinances,
  )
}
