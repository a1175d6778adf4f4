import { Record, type RecordOf } from 'immutable'
import { slice } from '#/core/store/slice'
import type {
  AppQuestion,
  QuestionnaireAnswers,
  QuestionnaireState,
} from '#/home/questionnaire/records'
import { appQuestionsActions } from '#/home/questionnaire/requests'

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
