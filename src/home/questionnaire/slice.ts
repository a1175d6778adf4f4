import { Record, type RecordOf } from 'immutable'
import type { appQuestion, nextStep } from '#/core/cms/operations/home'
import { requestType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import type { RootState } from '#/core/store/state'

export type AppQuestion = ReturnType<typeof appQuestion>

export type QuestionnaireNextStep = ReturnType<typeof nextStep>

/** By question key or, for text questions, by option: a choice, several choices or a text. */
export type QuestionnaireAnswers = {
  readonly [key: string]: string | readonly string[] | null | undefined
}

/** The position in an unfinished questionnaire. */
export interface QuestionnaireState {
  /** The keys of the questions in the order in which they are asked. */
  questions: readonly string[]
  /** By position, the keys of the questions that the answer there has inserted. */
  addedQuestions: { readonly [position: number]: readonly string[] }
  currentQuestionIndex: number
}

export const ROLE_QUESTION_KEY = 'user-role'
export const ROLE_SPECIAL_ANSWER_KEY = 'role-special'
export const ROLE_JUST_LOOKING_ANSWER_KEY = 'role-just-looking'
export const RECRUITER_BILLET_CODE_QUESTION_KEY = 'billet-code'
export const RECRUITER_COMPONENT_QUESTION_KEY = 'recruiter-component'
export const RECRUITER_TYPE_QUESTION_KEY = 'recruiting-type'
export const KNOWS_FLIGHT_QUESTION_KEY = 'know-corwen-flight-number'

interface Progress {
  answers: QuestionnaireAnswers
  questionnaireCompleted: boolean
  questionnaireState?: QuestionnaireState | null
}

export const appQuestionsActions = {
  /** Loads the questions and, with `openModal`, opens the questionnaire. */
  GET_APP_QUESTIONS: requestType<
    { openModal: boolean },
    { initialQuestions: readonly AppQuestion[]; followUpQuestions: readonly AppQuestion[] }
  >('GET_APP_QUESTIONS'),
  /** Stores the answers on the device. */
  SET_APP_QUESTION_ANSWERS: requestType<Progress, Progress>('SET_APP_QUESTION_ANSWERS'),
  /** Reads the stored answers, and opens the questionnaire when it was never seen on this device. */
  CHECK_APP_QUESTION_ANSWERS: requestType<undefined, Progress>('CHECK_APP_QUESTION_ANSWERS'),
  /** Requests the role of a recruiter for those who say that they are one. */
  PROCESS_QUESTIONNAIRE_ANSWERS: requestType<{ answers: QuestionnaireAnswers }>(
    'PROCESS_QUESTIONNAIRE_ANSWERS',
  ),
}

interface AppQuestionsFields {
  /** The first question, once it is loaded. */
  initialQuestions: readonly AppQuestion[]
  followUpQuestions: readonly AppQuestion[]
  answers: QuestionnaireAnswers
  questionnaireCompleted: boolean
  questionnaireState: QuestionnaireState | null
}

export type AppQuestionsState = RecordOf<AppQuestionsFields>

declare module '#/core/store/state' {
  interface RootState {
    appQuestions: AppQuestionsState
  }
}

export const AppQuestionsState = Record<AppQuestionsFields>({
  initialQuestions: [],
  followUpQuestions: [],
  answers: {},
  questionnaireCompleted: false,
  questionnaireState: null,
})

export const appQuestions = slice(AppQuestionsState(), (on) => {
  // `set`, since `merge` would turn plain values into collections.
  on(appQuestionsActions.GET_APP_QUESTIONS, (state, { initialQuestions, followUpQuestions }) =>
    state.set('initialQuestions', initialQuestions).set('followUpQuestions', followUpQuestions),
  )
  for (const type of [
    appQuestionsActions.SET_APP_QUESTION_ANSWERS,
    appQuestionsActions.CHECK_APP_QUESTION_ANSWERS,
  ])
    on(type, (state, { answers, questionnaireCompleted, questionnaireState = null }) =>
      state
        .set('answers', answers)
        .set('questionnaireCompleted', questionnaireCompleted)
        .set('questionnaireState', questionnaireState),
    )
})

export const selectInitialQuestions = (state: RootState) => state.appQuestions.initialQuestions
const selectAnswers = (state: RootState) => state.appQuestions.answers
export const selectQuestionnaireCompleted = (state: RootState) =>
  state.appQuestions.questionnaireCompleted

/** What a recruiter said to recruit; null when the question was not shown. */
export function selectRecruitingType(state: RootState) {
  const answer = selectAnswers(state)[RECRUITER_TYPE_QUESTION_KEY]
  return answer ? [answer].flat()[0] : null
}
