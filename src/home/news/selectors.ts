import type { RootState } from '#/core/store/state'

export const selectNews = (state: RootState) => state.news.news
