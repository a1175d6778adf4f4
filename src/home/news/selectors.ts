import { createIsLoadingSelector } from '#/core/common/selectors'
import type { RootState } from '#/core/store/state'
import { newsActions } from '#/home/news/requests'

export const selectNews = (state: RootState) => state.news.news
export const selectIsNewsLoading = createIsLoadingSelector(newsActions.GET_ALL_NEWS)
