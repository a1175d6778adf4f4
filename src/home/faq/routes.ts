import type { Id } from '#/core/cms/content'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { FAQItem } from '#/home/faq/slice'

declare module '#/core/navigation/params' {
  interface RouteParams {
    [NAV_ROUTES.FAQS_PAGE]: { id: Id }
    [NAV_ROUTES.FAQS_RESULTS_PAGE]: { id: Id }
    /** The page lists the other questions of `categoryFAQs` below the answer. */
    [NAV_ROUTES.FAQS_ANSWER_PAGE]: {
      faqData: Partial<FAQItem>
      categoryFAQs: readonly Partial<FAQItem>[]
      faqSubCategory: string
    }
  }
}
