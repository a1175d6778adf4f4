import type { Query } from '#/core/http/url'
import { requestType } from '#/core/requests/requestType'
import type { LinkCategory } from '#/home/links/records'

export const linkActions = {
  /** Loads the next categories; `initial` starts over, `query` loads those that it selects. */
  GET_LINK_CATEGORIES: requestType<
    { initial?: boolean; query?: Query } | undefined,
    {
      categories: readonly LinkCategory[]
      /** How many the service has in all, and how many of these were loaded page by page. */
      count?: number
      loaded?: number
    }
  >('GET_LINK_CATEGORIES'),
}
