import { Record, type RecordOf } from 'immutable'
import { slice } from '#/core/store/slice'
import type { NewsItem } from '#/home/news/records'
import { newsActions } from '#/home/news/requests'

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
