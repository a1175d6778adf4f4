/*
 * Remembers in the store which pages were visited: a logged page view that names a route adds that
 * route to a map, and this reducer never takes an entry out.
 */
import { Record, type RecordOf } from 'immutable'
import { analyticsActions } from '#/core/analytics/requests'
import { actionType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'

interface NavigationFields {
  /** Visited pages, by route name. */
  visited: { readonly [page: string]: true }
}

export type NavigationState = RecordOf<NavigationFields>

declare module '#/core/store/state' {
  interface RootState {
    navigation: NavigationState
  }
}

export const NavigationState = Record<NavigationFields>({ visited: {} })

const pageView = actionType<{ params: { route?: string } }>(analyticsActions.LOG_PAGE_VIEW)

export const navigation = slice(NavigationState(), (on) => {
  // A page view without a route returns the same state object, so nothing changes for whoever
  // compares it.
  on.action(pageView, (state, { params: { route } }) =>
    route ? state.set('visited', { ...state.visited, [route]: true }) : state,
  )
})
