import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { createErrorSelector } from '#/core/common/selectors'
import { noLoadingOverlay, type RequestMeta, request } from '#/core/requests/request'
import { awaitingTrainingActions } from '#/training/requests'
import { createQuestionByCategorySelector, selectAllQuestions } from '#/training/selectors'

const selectLoadError = createErrorSelector(awaitingTrainingActions.FETCH_ALL_QUESTIONS)

/**
 * Loads the questions whenever the store holds none: each reload of the user's data empties them.
 * Returns the function that tries again when the load has failed.
 */
export function useQuestions(meta: RequestMeta = noLoadingOverlay): (() => void) | undefined {
  const dispatch = useDispatch()
  const isEmpty = useSelector(selectAllQuestions).length === 0
  const hasFailed = useSelector(selectLoadError) !== undefined
  const load = () => dispatch(request(awaitingTrainingActions.FETCH_ALL_QUESTIONS, undefined, meta))
  // biome-ignore lint/correctness/useExhaustiveDependencies: the flags of the first drawing hold
  useEffect(() => {
    if (isEmpty) load()
  }, [dispatch, isEmpty])
  return isEmpty && hasFailed ? load : undefined
}

export function useCategoryQuestions(categorySlug: string) {
  const retry = useQuestions()
  const [selector] = useState(() => createQuestionByCategorySelector(categorySlug))
  return { questions: useSelector(selector), retry }
}
