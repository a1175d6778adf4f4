import { useDispatch } from 'react-redux'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { noLoadingOverlay, request } from '#/core/requests/request'
import type { FAQItem } from '#/home/faq/slice'
import { leaderboardActions } from '#/leaderboard/requests'

/** Opens the answer to one of the listed questions, and counts it toward the leaderboard's tasks. */
export function useOpenFaq(listed: readonly Partial<FAQItem>[], listName: string) {
  const dispatch = useDispatch()
  return (faq: Partial<FAQItem>) => {
    const task = { slug: faq.slug ?? '' }
    dispatch(request(leaderboardActions.UPDATE_PARTICULAR_FAQ, task, noLoadingOverlay))
    const answer = { faqData: faq, categoryFAQs: listed, faqSubCategory: listName }
    dispatch(navigate(NAV_ROUTES.FAQS_ANSWER_PAGE, answer))
  }
}
