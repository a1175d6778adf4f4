/*
 * Lists the question categories with a quiz row for each.
 */
import { QuestionCategoryPage, QuizCategory } from '#/training/study/QuestionCategoryPage'

export const QuizMenuPage = () => <QuestionCategoryPage Category={QuizCategory} />

QuizMenuPage.navigationOptions = { title: 'Quizzes' }
