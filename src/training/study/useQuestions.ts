import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { noLoadingOverlay, type RequestMeta, request } from '#/core/requests/request'
import { awaitingTrainingActions } from '#/training/requests'
import { createQuestionByCategorySelector, selectAllQuestions } from '#/training/selectors'

/** Loads the questions whenever the store holds none: each reload of the user's data empties them. */
export function useQuestions(meta: RequestMeta = noLoadingOverlay): void {
  const dispatch = useDispatch()
  const isEmpty = useSelector(selectAllQuestions).length === 0
  // biome-ignore lint/correctness/useExhaustiveDependencies: the flags of the first drawing hold
  useEffect(() => {
    if (isEmpty) dispatch(request(awaitingTrainingActions.FETCH_ALL_QUESTIONS, undefined, meta))
  }, [dispatch, isEmpty])
}

export function useCategoryQuestions(categorySlug: string) {
  useQuestions()
  const [selector] = useState(() => createQuestionByCategorySelector(categorySlug))
  return useSelector(selector)
}
