import { FlashCardCategory, QuestionCategoryList } from '#/training/study/QuestionCategoryList'

export const FlashCardsMenuPage = () => (
  <QuestionCategoryList renderCategory={(category) => <FlashCardCategory {...category} />} />
)

FlashCardsMenuPage.navigationOptions = { title: 'Flash Cards' }
