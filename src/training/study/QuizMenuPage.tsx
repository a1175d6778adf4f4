import { QuestionCategoryList, QuizCategory } from '#/training/study/QuestionCategoryList'

export const QuizMenuPage = () => (
  <QuestionCategoryList renderCategory={(category) => <QuizCategory {...category} />} />
)

QuizMenuPage.navigationOptions = { title: 'Quizzes' }
