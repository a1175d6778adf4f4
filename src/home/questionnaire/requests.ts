import { requestType } from '#/core/requests/requestType'
import type {
  AppQuestion,
  QuestionnaireAnswers,
  QuestionnaireState,
} from '#/home/questionnaire/records'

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
  /** Reads them, and opens the questionnaire when it was never seen on this device. */
  CHECK_APP_QUESTION_ANSWERS: requestType<undefined, Progress>('CHECK_APP_QUESTION_ANSWERS'),
  /** Requests the role of a recruiter for those who say that they are one. */
  PROCESS_QUESTIONNAIRE_ANSWERS: requestType<{ answers: QuestionnaireAnswers }>(
    'PROCESS_QUESTIONNAIRE_ANSWERS',
  ),
}
