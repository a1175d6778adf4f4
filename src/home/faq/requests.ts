import { actionType, requestType } from '#/core/requests/requestType'
import type { FAQCategory } from '#/home/faq/records'

export const faqActions = {
  FETCH_FAQ_CATEGORIES: requestType<undefined, { categories: readonly FAQCategory[] }>(
    'FETCH_FAQ_CATEGORIES',
  ),
  /** Loads the questions of a category, unless they are on show already. */
  INIT_FAQ_CATEGORY: requestType<{ id: number }, FAQCategory>('INIT_FAQ_CATEGORY'),
  CLEAR_FAQ_CATEGORY: actionType('CLEAR_FAQ_CATEGORY'),
}
