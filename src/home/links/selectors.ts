import { createSelector } from 'reselect'
import { inUse } from '#/core/cms/content'
import { createIsLoadingSelector } from '#/core/common/selectors'
import type { RootState } from '#/core/store/state'
import type { ContentLink } from '#/home/links/records'
import { linkActions } from '#/home/links/requests'

export const selectLink = (state: RootState) => state.link
export const selectLinkCategories = (state: RootState) => state.link.categories
export const selectIsLoadingLinkCategories = createIsLoadingSelector(
  linkActions.GET_LINK_CATEGORIES,
)

const NONE: readonly ContentLink[] = []

/** Makes a selector of the links in the category with this slug, if it has been loaded. */
export const createLinkCategorySelector = (selectSlug: (state: RootState) => string | undefined) =>
  createSelector(selectLinkCategories, selectSlug, (categories, slug) => {
    const category = categories.find((one) => one.slug === slug)
    return category?.[inUse('vnLinks', 'vnlinks')] ?? NONE
  })
