/** A career as the content service describes it. */
export interface Career {
  /** What others know it by. */
  slug: string
  title: string
  /** The service's specialty code. */
  vdscCode?: string
}

declare module '#/core/cms/answers' {
  interface CmsAnswers {
    getAllCareers: Career[]
  }
}
