import { Record, type RecordOf } from 'immutable'
import { slice } from '#/core/store/slice'
import type { Recommendation } from '#/home/recommendations/records'
import { recommendationsActions } from '#/home/recommendations/requests'

interface RecommendationsFields {
  recommendations: readonly Recommendation[]
}

export type RecommendationsState = RecordOf<RecommendationsFields>

declare module '#/core/store/state' {
  interface RootState {
    recommendations: RecommendationsState
  }
}

export const RecommendationsState = Record<RecommendationsFields>({ recommendations: [] })

export const recommendations = slice(RecommendationsState(), (on) => {
  on(recommendationsActions.GET_ALL_RECOMMENDATIONS, (state, list) =>
    state.set('recommendations', list),
  )
})
