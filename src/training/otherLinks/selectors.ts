/*
 * Reads the list of links from its branch of the store.
 */
import type { RootState } from '#/core/store/state'

export const selectOtherLinks = (state: RootState) => state.otherLinks.otherLinks
