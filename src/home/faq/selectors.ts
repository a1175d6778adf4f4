import { createSelector } from 'reselect'
import { createIsLoadingSelector } from '#/core/common/selectors'
import type { RootState } from '#/core/store/state'
import { faqActions } from '#/home/faq/requests'

export const selectSelectedFAQCategory = (state: RootState) => state.faqs.selectedFAQCategory
export const selectIsLoadingFAQCategories = createIsLoadingSelector(faqActions.FETCH_FAQ_CATEGORIES)

/** By name; those that hold nothing are left out. */
export const selectSortedFAQCategories = createSelector(
  (state: RootState) => state.faqs.categories,
  (categories) =>
    categories
      .filter(({ childCategories, faqs }) => childCategories?.length || faqs?.length)
      .sort((a, b) => a.name.localeCompare(b.name)),
)
