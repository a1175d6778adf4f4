/** A week of basic training, as the content service describes it; the first one introduces them. */
export interface BmtWeek {
  id: number
  /** Counted from 1. */
  order: number
  title: string
}

declare module '#/core/cms/answers' {
  interface CmsAnswers {
    getBMTWeeks: BmtWeek[]
  }
}
