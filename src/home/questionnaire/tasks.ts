import { call, put, select } from 'typed-redux-saga'
import { ACTION, CATEGORY } from '#/core/analytics/records'
import { analyticsActions } from '#/core/analytics/requests'
import { CmsService } from '#/core/cms/CmsService'
import { successToast } from '#/core/common/actions'
import { deviceRecord } from '#/core/device/deviceRecord'
import { flag, mapOf, number, recordOf, texts, unchecked } from '#/core/http/schemas'
import { navigate } from '#/core/navigation/requests'
import { MODAL_ROUTES } from '#/core/navigation/routes'
import { untilAtHome } from '#/core/navigation/untilAtHome'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import { noLoadingOverlay, type RequestMeta, request } from '#/core/requests/request'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import {
  appQuestionsActions,
  type QuestionnaireAnswers,
  type QuestionnaireState,
  RECRUITER_BILLET_CODE_QUESTION_KEY,
  RECRUITER_COMPONENT_QUESTION_KEY,
  ROLE_QUESTION_KEY,
  ROLE_SPECIAL_ANSWER_KEY,
} from '#/home/questionnaire/slice'
import { userActions } from '#/profile/requests'
import { loggedInUserSelector } from '#/profile/selectors'

// Stored per device, not per user: the next user doesn't get the questionnaire again.
const stored = {
  answers: deviceRecord<QuestionnaireAnswers>(
    'APP_QUESTION_ANSWERS',
    {},
    mapOf(unchecked) as () => QuestionnaireAnswers,
  ),
  exited: deviceRecord('APP_ENTRY_QUESTIONNAIRE_EXITED', false, flag),
  completed: deviceRecord('APP_ENTRY_QUESTIONNAIRE_COMPLETED', false, flag),
  state: deviceRecord<QuestionnaireState | null>(
    'APP_ENTRY_QUESTIONNAIRE_STATE',
    null,
    recordOf({ questions: texts, addedQuestions: mapOf(texts), currentQuestionIndex: number }),
  ),
}

const checkAppQuestionAnswers = new AsyncSaga(
  appQuestionsActions.CHECK_APP_QUESTION_ANSWERS,
  function* (): SagaGenerator {
    const answers = yield* call(stored.answers.read)
    const hasExited = yield* call(stored.exited.read)
    const questionnaireCompleted = yield* call(stored.completed.read)
    const questionnaireState = yield* call(stored.state.read)
    yield* put(
      checkAppQuestionAnswers.success({ answers, questionnaireCompleted, questionnaireState }),
    )
    yield* put(request(appQuestionsActions.GET_APP_QUESTIONS, { openModal: !hasExited }))
  },
  noLoadingOverlay,
)

export const getAppQuestions = new AsyncSaga(
  appQuestionsActions.GET_APP_QUESTIONS,
  function* ({ params: { openModal } }): SagaGenerator {
    const { data: questions } = yield* CmsService.getAppQuestions()
    const first = questions.find(({ key }) => key === ROLE_QUESTION_KEY)
    if (!first) return
    const followUpQuestions = questions.filter(({ key }) => key !== ROLE_QUESTION_KEY)
    yield* put(getAppQuestions.success({ initialQuestions: [first], followUpQuestions }))
    if (!openModal) return
    yield* untilAtHome()
    yield* put(navigate(MODAL_ROUTES.QUESTIONNAIRE_MODAL))
  },
  { ...noLoadingOverlay, quietOffline: true },
).catchWith('Error getting questionnaire questions')

const setAppQuestionAnswers = new AsyncSaga(
  appQuestionsActions.SET_APP_QUESTION_ANSWERS,
  function* ({ params }): SagaGenerator {
    const { answers, questionnaireCompleted, questionnaireState = null } = params
    yield* call(() => stored.answers.change(() => answers))
    yield* call(() => stored.completed.change(() => questionnaireCompleted))
    yield* call(() => stored.exited.change(() => true))
    if (questionnaireCompleted)
      yield* put(request(appQuestionsActions.PROCESS_QUESTIONNAIRE_ANSWERS, { answers }))
    else yield* call(() => stored.state.change(() => questionnaireState))

    yield* put(setAppQuestionAnswers.success(params))
    const action = questionnaireCompleted ? ACTION.ON_BOARDING_FINISHED : ACTION.ON_BOARDING_EXITED
    yield* put(request(analyticsActions.LOG_EVENT, { category: CATEGORY.ON_BOARDING, action }))
  },
)

/** The questionnaire is finished and has promised a response: nobody would send these again. */
const queued: RequestMeta = { globalLoad: false, retryOnFail: true }

const processQuestionnaireAnswers = new AsyncSaga(
  appQuestionsActions.PROCESS_QUESTIONNAIRE_ANSWERS,
  function* ({ params: { answers } }): SagaGenerator {
    const user = yield* select(loggedInUserSelector)
    // The request for a role is confirmed by e-mail.
    if (answers[ROLE_QUESTION_KEY] !== ROLE_SPECIAL_ANSWER_KEY || !user?.email) return
    const { queuedOffline } = yield* runAsyncSaga(
      userActions.REQUEST_ROLE_UPDATE,
      undefined,
      queued,
    )
    if (queuedOffline)
      yield* put(
        successToast('Added to Queue', 'Your role request will be sent when you are online'),
      )

    const fields = Object.entries({
      recruiterCode: String(answers[RECRUITER_BILLET_CODE_QUESTION_KEY] ?? '')
        .trim()
        .toUpperCase(),
      recruiterComponent: answers[RECRUITER_COMPONENT_QUESTION_KEY],
    }).filter(([, answer]) => answer)
    if (fields.length === 0) return
    yield* put(request(userActions.UPDATE_USER, { user: Object.fromEntries(fields) }, queued))
  },
  noLoadingOverlay,
)

export function* appQuestionSagas(): SagaGenerator {
  yield* latestRequest(
    checkAppQuestionAnswers,
    getAppQuestions,
    setAppQuestionAnswers,
    processQuestionnaireAnswers,
  )
}
