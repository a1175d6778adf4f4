import { Record, type RecordOf } from 'immutable'
import { slice } from '#/core/store/slice'
import type { FAQCategory } from '#/home/faq/records'
import { faqActions } from '#/home/faq/requests'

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
