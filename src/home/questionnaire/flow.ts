import { hasAnyRole, ROLES } from '#/core/auth/roles'
import {
  type AppQuestion,
  type QuestionnaireAnswers,
  type QuestionnaireNextStep,
  type QuestionnaireState,
  ROLE_QUESTION_KEY,
  ROLE_SPECIAL_ANSWER_KEY,
} from '#/home/questionnaire/slice'

/** The position in an open questionnaire. */
export interface Flow {
  questions: readonly AppQuestion[]
  /** By position, the keys of the questions that the answer there has inserted. */
  addedQuestions: QuestionnaireState['addedQuestions']
  currentQuestionIndex: number
  questionnaireCompleted: boolean
}

interface LoadedQuestions {
  initialQuestions: readonly AppQuestion[]
  followUpQuestions: readonly AppQuestion[]
}

type User = { roles?: readonly string[] } | null

/** Resumes where the questionnaire was left; starts over when its questions have changed since. */
export function startFlow(
  { initialQuestions, followUpQuestions }: LoadedQuestions,
  state: QuestionnaireState | null,
): Flow {
  const loaded = [...initialQuestions, ...followUpQuestions]
  const questions = (state?.questions ?? []).flatMap(
    (key) => loaded.find((question) => question.key === key) ?? [],
  )
  const isComplete = questions.length === state?.questions.length
  if (state && isComplete && questions[state.currentQuestionIndex]) {
    const { addedQuestions, currentQuestionIndex } = state
    return { questions, addedQuestions, currentQuestionIndex, questionnaireCompleted: false }
  }
  return {
    questions: initialQuestions,
    addedQuestions: {},
    currentQuestionIndex: 0,
    questionnaireCompleted: false,
  }
}

export const stateOf = (flow: Flow): QuestionnaireState => ({
  questions: flow.questions.map(({ key }) => key),
  addedQuestions: flow.addedQuestions,
  currentQuestionIndex: flow.currentQuestionIndex,
})

/** Goes on to the next question, after inserting those that the answer calls for. */
export function continueFlow(
  flow: Flow,
  answers: QuestionnaireAnswers,
  { followUpQuestions }: Pick<LoadedQuestions, 'followUpQuestions'>,
  user: User,
): Flow {
  const { questions, currentQuestionIndex: index } = flow
  const question = questions[index]
  if (!question) return flow
  const next = index + 1
  const answer = answers[question.key]
  // The role has to be approved before the questions for recruiters make sense.
  const isRoleRequest =
    question.key === ROLE_QUESTION_KEY &&
    answer === ROLE_SPECIAL_ANSWER_KEY &&
    !hasAnyRole(user?.roles, ROLES.RECRUITER)
  if (isRoleRequest) return { ...flow, currentQuestionIndex: next, questionnaireCompleted: true }

  const keys = question.followUpQuestions?.[String(answer)] ?? []
  const inserted = followUpQuestions.filter(({ key }) => keys.includes(key))
  return {
    questions: [...questions.slice(0, next), ...inserted, ...questions.slice(next)],
    // Set even when empty: going back would otherwise remove questions by a stale entry.
    addedQuestions: { ...flow.addedQuestions, [index]: inserted.map(({ key }) => key) },
    currentQuestionIndex: next,
    questionnaireCompleted: next === questions.length + inserted.length,
  }
}

/** Returns to the question before, whose answer may then insert others. */
export function goBackInFlow(flow: Flow): Flow {
  const index = flow.currentQuestionIndex - 1
  const added = flow.addedQuestions[index] ?? []
  return {
    ...flow,
    questions: flow.questions.filter(({ key }) => !added.includes(key)),
    currentQuestionIndex: index,
    questionnaireCompleted: false,
  }
}

/** In percent. While more questions may be inserted, each one fills a quarter of what is left. */
export function progressOf({ questions, currentQuestionIndex: index }: Flow): number {
  const mayGrow = questions.slice(index).some(({ followUpQuestions }) => followUpQuestions)
  return mayGrow ? 100 * (1 - 0.75 ** index) : (100 * index) / questions.length
}

export function isAnswered({ key }: AppQuestion, answers: QuestionnaireAnswers): boolean {
  const answer = answers[key]
  return Boolean(answer && answer.length > 0)
}

/** The steps that the answers lead to, without those that this user has no use for. */
export function nextStepsOf(
  questions: readonly AppQuestion[],
  answers: QuestionnaireAnswers,
  user: User,
): QuestionnaireNextStep[] {
  return questions.flatMap(({ key, nextSteps }) =>
    (nextSteps ?? []).filter(({ answerKey, showIfNotLoggedIn, showIfMissingRole }) => {
      const isChosen = [answers[key]].flat().includes(answerKey)
      const hasRole = showIfMissingRole && user?.roles?.includes(showIfMissingRole)
      return isChosen && !(showIfNotLoggedIn && user) && !hasRole
    }),
  )
}
