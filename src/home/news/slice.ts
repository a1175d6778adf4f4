import { Record, type RecordOf } from 'immutable'
import type { newsItem } from '#/core/cms/operations/home'
import { requestType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import type { RootState } from '#/core/store/state'

export type NewsItem = ReturnType<typeof newsItem>

export const newsActions = {
  GET_ALL_NEWS: requestType<undefined, readonly NewsItem[]>('GET_ALL_NEWS'),
}

interface NewsFields {
  news: readonly NewsItem[]
}

type NewsState = RecordOf<NewsFields>

declare module '#/core/store/state' {
  interface RootState {
    news: NewsState
  }
}

const NewsState = Record<NewsFields>({ news: [] })

export const news = slice(NewsState(), (on) => {
  on(newsActions.GET_ALL_NEWS, (state, items) => state.set('news', items))
})

export const selectNews = (state: RootState) => state.news.news
