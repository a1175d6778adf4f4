import { Record, type RecordOf } from 'immutable'
import { slice } from '#/core/store/slice'
import type { LinkCategory } from '#/home/links/records'
import { linkActions } from '#/home/links/requests'

interface LinkFields {
  categories: readonly LinkCategory[]
  /** How many the service has in all. */
  categoriesCount?: number
  /** How many were loaded page by page. Others were loaded one at a time, for a link to them. */
  loadedCount: number
}

export type LinkState = RecordOf<LinkFields>

declare module '#/core/store/state' {
  interface RootState {
    link: LinkState
  }
}

export const LinkState = Record<LinkFields>({
  categories: [],
  categoriesCount: undefined,
  loadedCount: 0,
})

export const link = slice(LinkState(), (on) => {
  on(linkActions.GET_LINK_CATEGORIES, (state, { categories, count, loaded }) =>
    state.merge({
      categories,
      categoriesCount: count ?? state.categoriesCount,
      loadedCount: loaded ?? state.loadedCount,
    }),
  )
})
