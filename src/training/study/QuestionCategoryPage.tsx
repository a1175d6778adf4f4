/*
 * Shows the question categories as a list and opens flash cards or a quiz for the one that is
 * pressed. Both menu pages share the same loading and list code and differ in the row component
 * they pass in and in their title. A row gets the fields of its category as props and hands the
 * whole category on as a route parameter, from which the opened page takes its slug and display
 * name.
 */
import type { ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Text } from '#/components/base/Text'
import { LoadState } from '#/components/lists/LoadState'
import { ListItemDivider } from '#/components/lists/listParts'
import { PrimaryFlatList } from '#/components/lists/PrimaryFlatList'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { AngleRight } from '#/design/icons/AngleRight'
import { LightPalette } from '#/design/palettes'
import { IconSizes, Spacing } from '#/design/tokens'
import {
  FitnessPageContainer,
  FlashcardCategoryContainer,
  QuizCategoryContainer,
} from '#/training/kit/containers'
import { ProgressChip } from '#/training/landing/ProgressChip'
import type { QuestionCategory } from '#/training/records'
import { awaitingTrainingActions } from '#/training/requests'
import {
  selectQuestionCategories,
  selectQuestionCountsByCategory,
  selectRecentQuizScores,
} from '#/training/selectors'

/**
 * Leaves the row to the caller, so that the page knows nothing of scores, progress or where a
 * press leads.
 */
type QuestionCategoryPageProps = {
  /** The row of a category. */
  Category: ComponentType<QuestionCategory>
}

/** The categories of the questions, each of which opens what is to be studied. */
function QuestionCategoryPage({ Category }: QuestionCategoryPageProps) {
  const categories = useSelector(selectQuestionCategories)
  // Ties the request for all questions to the categories already in the store, and yields the
  // state that decides below between the load view and the list.
  const load = useLoad(categories, request(awaitingTrainingActions.FETCH_ALL_QUESTIONS))
  if (load.state !== 'loaded') return <LoadState load={load} what="questions" />
  return (
    <FitnessPageContainer>
      <PrimaryFlatList
        data={categories}
        keyExtractor={({ categorySlug }) => categorySlug}
        keyboardDismissMode="on-drag"
        ItemSeparatorComponent={ListItemDivider}
        renderItem={({ item }) => <Category {...item} />}
      />
    </FitnessPageContainer>
  )
}

export const FlashCardsMenuPage = () => <QuestionCategoryPage Category={FlashCardCategory} />
FlashCardsMenuPage.navigationOptions = { title: 'Flash Cards', palette: LightPalette }

export const QuizMenuPage = () => <QuestionCategoryPage Category={QuizCategory} />
QuizMenuPage.navigationOptions = { title: 'Quizzes', palette: LightPalette }

const Chevron = () => (
  <AngleRight size={IconSizes.s} color={LightPalette.text.nonessential} style={styles.chevron} />
)

/**
 * The selected category travels whole, because the flash card page uses its slug both as key and
 * to find the questions, and its display name as title.
 */
function FlashCardCategory(category: QuestionCategory) {
  const dispatch = useDispatch()
  const params = { selectedCategory: category }
  return (
    <FlashcardCategoryContainer
      underlayColor={LightPalette.background.accent}
      onPress={() => dispatch(navigate(NAV_ROUTES.FLASH_CARDS_PAGE, params))}
    >
      <CategoryName>{category.displayName}</CategoryName>
      <ProgressChip type={category.categorySlug} />
      <Chevron />
    </FlashcardCategoryContainer>
  )
}

function QuizCategory(category: QuestionCategory) {
  const dispatch = useDispatch()
  // Both lookups go by slug. The score is undefined for a category that has no recorded quiz, and
  // the row then shows the name alone. The check is against undefined and not for truthiness, so
  // that a score of 0 out of 10 still reads "Most Recent Score: 0 / 10".
  const score = useSelector(selectRecentQuizScores)[category.categorySlug]
  const total = useSelector(selectQuestionCountsByCategory)[category.categorySlug]
  const params = { selectedCategory: category }
  return (
    <QuizCategoryContainer
      underlayColor={LightPalette.background.accent}
      onPress={() => dispatch(navigate(NAV_ROUTES.QUIZ_PAGE, params))}
    >
      <View style={styles.name}>
        <CategoryName>{category.displayName}</CategoryName>
        {score !== undefined && (
          <Text tone="subtle" weight="subheading">
            {`Most Recent Score: ${score} / ${total}`}
          </Text>
        )}
      </View>
      <Chevron />
    </QuizCategoryContainer>
  )
}

/**
 * Takes a plain string, as it is the only text styled as a row title. The flex of 1 lets a long
 * name use the width its neighbors leave free.
 */
const CategoryName = ({ children }: { children: string }) => (
  <Text scale="l" weight="heading" tone="contrast" style={styles.name}>
    {children}
  </Text>
)

const styles = StyleSheet.create({
  name: { flex: 1 },
  chevron: { marginLeft: Spacing.s },
})
