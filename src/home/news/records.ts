import type { newsItem } from '#/core/cms/operations/home'

export type NewsItem = ReturnType<typeof newsItem>
