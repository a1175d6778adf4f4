/*
 * Couples the stored categories with the request that fills them, so that callers get just the
 * load state.
 */
import { useSelector } from 'react-redux'
import { careersActions } from '#/careers/requests'
import { selectCareerCategories } from '#/careers/selectors'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'

/**
 * Built once outside the hook, so each render hands over the same request object.
 */
const load = request(careersActions.FETCH_CAREER_CATEGORIES, undefined, noLoadingOverlay)

/** Loads the categories of careers, which are fetched once. */
export const useCareerCategories = () => useLoad(useSelector(selectCareerCategories), load)
