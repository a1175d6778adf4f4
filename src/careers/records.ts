import type { career } from '#/core/cms/operations/careers'

export type Career = ReturnType<typeof career>

export interface CareerCategoryRecord {
  id: number
  slug: string
  title: string
}
