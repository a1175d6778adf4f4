import { useState } from 'react'
import { useSelector } from 'react-redux'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { awaitingTrainingActions } from '#/training/requests'
import { createQuestionByCategorySelector } from '#/training/selectors'

/** Loads all questions while a page lacks those that it shows. Each reload of the user's data empties them. */
export const useQuestionsLoad = (held: readonly unknown[]) =>
  useLoad(held, request(awaitingTrainingActions.FETCH_ALL_QUESTIONS, undefined, noLoadingOverlay))

export function useCategoryQuestions(categorySlug: string) {
  const [selector] = useState(() => createQuestionByCategorySelector(categorySlug))
  return useSelector(selector)
}
