/*
 * Lists the question categories with a flash card row for each one.
 */
import { FlashCardCategory, QuestionCategoryPage } from '#/training/study/QuestionCategoryPage'

export const FlashCardsMenuPage = () => <QuestionCategoryPage Category={FlashCardCategory} />

FlashCardsMenuPage.navigationOptions = { title: 'Flash Cards' }
