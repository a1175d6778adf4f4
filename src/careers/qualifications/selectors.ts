/*
 * Joins the signed-in user's data, the limit tables and a career's rules into one list of results.
 * The list is kept until one of these three inputs changes; `now` is fixed when the selector is
 * made, so a later time needs a new selector. Evaluated fields overwrite those of the rule, and
 * its codes in `values` are never passed on as options.
 */
import { createSelector } from 'reselect'
import { determineQualificationBasedOnType } from '#/careers/qualifications/evaluate'
import type { QualificationResult } from '#/careers/qualifications/records'
import type { Career } from '#/careers/records'
import { selectQualificationsCollections } from '#/careers/selectors'
import type { RootState } from '#/core/store/state'
import { loggedInUserDataSelector, loggedInUserSelector } from '#/profile/selectors'

/**
 * One shared list, so that repeated calls without data or rules return the same reference and
 * subscribers see no change.
 */
const NONE: readonly QualificationResult[] = []

/**
 * Makes the selector of a career's rules with the signed-in user's results at the time `now`; none for a
 * guest.
 */
export const createEvaluatedUserQualificationsSelector = (
  careerSelector: (state: RootState) => Career | undefined,
  now: number,
) =>
  createSelector(
    (state: RootState) => (loggedInUserSelector(state) ? loggedInUserDataSelector(state) : null),
    selectQualificationsCollections,
    (state: RootState) => careerSelector(state)?.careerQualifications?.evaluatedQualifications,
    (data, collections, rules): readonly QualificationResult[] =>
      data && rules
        ? rules.map(({ values, ...rule }) => ({
            ...rule,
            ...determineQualificationBasedOnType({ values, ...rule }, data, collections, now),
          }))
        : NONE,
  )
