import type { RootState } from '#/core/store/state'
import { RECRUITER_TYPE_QUESTION_KEY } from '#/home/questionnaire/records'

export const selectInitialQuestions = (state: RootState) => state.appQuestions.initialQuestions
const selectAnswers = (state: RootState) => state.appQuestions.answers
export const selectQuestionnaireCompleted = (state: RootState) =>
  state.appQuestions.questionnaireCompleted

/** What a recruiter said to recruit; null when the question was not shown. */
export function selectRecruitingType(state: RootState) {
  const answer = selectAnswers(state)[RECRUITER_TYPE_QUESTION_KEY]
  return answer ? [answer].flat()[0] : null
}
