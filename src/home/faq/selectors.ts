/*
 * Reads the FAQ branch of the store. Sorting works in place, but on the new array that `filter`
 * returns, so the stored categories keep their order.
 */
import { createSelector } from 'reselect'
import type { RootState } from '#/core/store/state'

export const selectSelectedFAQCategory = (state: RootState) => state.faqs.selectedFAQCategory

/** By name; those that hold nothing are left out. */
export const selectSortedFAQCategories = createSelector(
  (state: RootState) => state.faqs.categories,
  (categories) =>
    categories
      .filter(({ childCategories, faqs }) => childCategories?.length || faqs?.length)
      .sort((a, b) => a.name.localeCompare(b.name)),
)
