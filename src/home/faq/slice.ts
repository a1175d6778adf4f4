import { Record, type RecordOf } from 'immutable'
import { createSelector } from 'reselect'
import type { Id } from '#/core/cms/content'
import type { faqCategory, faqItem } from '#/core/cms/operations/home'
import { actionType, requestType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import type { RootState } from '#/core/store/state'

export type FAQItem = ReturnType<typeof faqItem>

export type FAQCategory = ReturnType<typeof faqCategory>

export const faqActions = {
  FETCH_FAQ_CATEGORIES: requestType<undefined, { categories: readonly FAQCategory[] }>(
    'FETCH_FAQ_CATEGORIES',
  ),
  /** Loads the questions of a category, unless they are on show already. */
  INIT_FAQ_CATEGORY: requestType<{ id: Id }, FAQCategory>('INIT_FAQ_CATEGORY'),
  CLEAR_FAQ_CATEGORY: actionType('CLEAR_FAQ_CATEGORY'),
}

interface FAQFields {
  /** The one whose questions are shown. */
  selectedFAQCategory: FAQCategory | null
  categories: readonly FAQCategory[]
}

type FAQState = RecordOf<FAQFields>

declare module '#/core/store/state' {
  interface RootState {
    faqs: FAQState
  }
}

const FAQState = Record<FAQFields>({ selectedFAQCategory: null, categories: [] })

export const faqs = slice(FAQState(), (on) => {
  on.action(faqActions.CLEAR_FAQ_CATEGORY, (state) => state.set('selectedFAQCategory', null))
  on(faqActions.INIT_FAQ_CATEGORY, (state, category) => state.set('selectedFAQCategory', category))
  on(faqActions.FETCH_FAQ_CATEGORIES, (state, { categories }) =>
    state.set('categories', categories),
  )
})

/** Compares ids as texts: a recommendation may give that of a category as one. */
export const isSameId = (one?: Id, other?: Id) => String(one) === String(other)

export const selectSelectedFAQCategory = (state: RootState) => state.faqs.selectedFAQCategory

/** By name; those that hold nothing are left out. */
export const selectSortedFAQCategories = createSelector(
  (state: RootState) => state.faqs.categories,
  (categories) =>
    categories
      .filter(({ childCategories, faqs }) => childCategories?.length || faqs?.length)
      .sort((a, b) => a.name.localeCompare(b.name)),
)
