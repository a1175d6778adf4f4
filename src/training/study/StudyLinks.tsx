/*
 * Offers links from a teaching page to the quiz and the flash cards of one category.
 */
import { useDispatch, useSelector } from 'react-redux'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { UtilityLearn } from '#/design/icons/UtilityLearn'
import { UtilityTest } from '#/design/icons/UtilityTest'
import { QuickLinks } from '#/training/kit/QuickLinks'
import type { QuestionCategory } from '#/training/records'
import { selectAllQuestions } from '#/training/selectors'
import { useQuestionsLoad } from '#/training/study/useQuestions'

/** Leads to the quiz and the flash cards of what a page teaches. */
export function StudyLinks({ category }: { category: QuestionCategory }) {
  const dispatch = useDispatch()
  // The returned state is left unused, so the links show whether or not the questions are loaded.
  // Both pages they open handle that wait themselves.
  useQuestionsLoad(useSelector(selectAllQuestions))
  // Both routes take the same parameter, and each page keys its content by the slug in it.
  const params = { selectedCategory: category }
  return (
    <QuickLinks
      quickLinks={[
        {
          label: 'Quiz',
          icon: <UtilityTest />,
          onPress: () => dispatch(navigate(NAV_ROUTES.QUIZ_PAGE, params)),
        },
        {
          label: 'Flashcards',
          icon: <UtilityLearn />,
          onPress: () => dispatch(navigate(NAV_ROUTES.FLASH_CARDS_PAGE, params)),
        },
      ]}
    />
  )
}
