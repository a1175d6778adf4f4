import { createSelector } from 'reselect'
import { hasAnyRole, ROLES } from '#/core/auth/roles'
import { createIsLoadingSelector } from '#/core/common/selectors'
import { MODAL_ROUTES } from '#/core/navigation/routes'
import type { RootState } from '#/core/store/state'
import { pictures } from '#/design/pictures'
import { selectInitialQuestions, selectQuestionnaireCompleted } from '#/home/questionnaire/slice'
import type { Recommendation } from '#/home/recommendations/records'
import { recommendationsActions } from '#/home/recommendations/requests'
import { loggedInUserSelector } from '#/profile/selectors'

/** Leads back to a questionnaire that was left in the middle. */
const QUESTIONNAIRE_FEATURED_ITEM: Recommendation = {
  subhead: 'Total Force',
  name: 'New to Vantor?',
  description: 'Finish the questionnaire to get a more tailored experience.',
  image: { url: pictures.questionnaire },
  route: MODAL_ROUTES.QUESTIONNAIRE_MODAL,
  icon: 'EDIT',
}

export const selectRecommendations = (state: RootState) => state.recommendations.recommendations

/** In the order that the user's role gives them; those without a place come last. */
export const sortedRecommendationsSelector = createSelector(
  selectRecommendations,
  loggedInUserSelector,
  selectQuestionnaireCompleted,
  selectInitialQuestions,
  (recommendations, user, isCompleted, questions) => {
    const placeOf = (one: Recommendation) => {
      if (!user) return one.orderNotLoggedIn
      if (hasAnyRole(user.roles, ROLES.DEP)) return one.orderAtp
      return hasAnyRole(user.roles, ROLES.RECRUITER) ? one.orderRecruiter : one.orderGeneral
    }
    const last = Number.MAX_VALUE
    const sorted = [...recommendations].sort((a, b) => (placeOf(a) || last) - (placeOf(b) || last))
    return isCompleted || questions.length === 0 ? sorted : [...sorted, QUESTIONNAIRE_FEATURED_ITEM]
  },
)

export const selectAreRecommendationsLoading = createIsLoadingSelector(
  recommendationsActions.GET_ALL_RECOMMENDATIONS,
)

const NONE: readonly Recommendation[] = []

/**
 * The cards on show: none until the first recommendations have loaded or failed. They would push the
 * questionnaire's card aside, and a tap on it would open another one.
 */
export const selectFeaturedCards = (state: RootState) =>
  selectAreRecommendationsLoading(state) && selectRecommendations(state).length === 0
    ? NONE
    : sortedRecommendationsSelector(state)
