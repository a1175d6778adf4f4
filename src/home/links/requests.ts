import type { Query } from '#/core/http/url'
import { requestType } from '#/core/requests/requestType'
import type { LinkCategory } from '#/home/links/records'

export const linkActions = {
  /** Loads the next categories; `initial` starts over, `query` narrows them down. */
  GET_LINK_CATEGORIES: requestType<
    { initial?: boolean; query?: Query } | undefined,
    { count: number; categories: readonly LinkCategory[] }
  >('GET_LINK_CATEGORIES'),
}
