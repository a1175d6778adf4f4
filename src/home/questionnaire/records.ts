import type { appQuestion, nextStep } from '#/core/cms/operations/home'

export type AppQuestion = ReturnType<typeof appQuestion>

export type QuestionnaireNextStep = ReturnType<typeof nextStep>

/** By question key or, for text questions, by option: a choice, several choices or a text. */
export type QuestionnaireAnswers = Readonly<
  Record<string, string | readonly string[] | null | undefined>
>

/** The position in an unfinished questionnaire. */
export interface QuestionnaireState {
  /** The keys of the questions in the order in which they are asked. */
  questions: readonly string[]
  /** By position, the keys of the questions that the answer there has inserted. */
  addedQuestions: Readonly<Record<number, readonly string[]>>
  currentQuestionIndex: number
}

export const ROLE_QUESTION_KEY = 'user-role'
export const ROLE_SPECIAL_ANSWER_KEY = 'role-special'
export const ROLE_JUST_LOOKING_ANSWER_KEY = 'role-just-looking'
export const RECRUITER_BILLET_CODE_QUESTION_KEY = 'billet-code'
export const RECRUITER_COMPONENT_QUESTION_KEY = 'recruiter-component'
export const RECRUITER_TYPE_QUESTION_KEY = 'recruiting-type'
export const KNOWS_FLIGHT_QUESTION_KEY = 'know-corwen-flight-number'
