import { requestType } from '#/core/requests/requestType'
import type { NewsItem } from '#/home/news/records'

export const newsActions = {
  GET_ALL_NEWS: requestType<undefined, readonly NewsItem[]>('GET_ALL_NEWS'),
}
