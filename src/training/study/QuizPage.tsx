/*
 * Runs a quiz over one category: a shuffled deck is made once, its questions are asked one at a
 * time, and a result view follows the last. The tally of right and wrong answers is the only
 * progress kept, and the current question is derived from it. Each finished card reports back,
 * which raises the tally and so brings up the next question. The picks themselves live in the
 * store, where the result cards read them, and are cleared on a restart and when the quiz
 * unmounts.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, { SlideInRight } from 'react-native-reanimated'
import { useDispatch, useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { LiveText } from '#/components/base/LiveText'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { PageScroll } from '#/components/layout/PageScroll'
import { ProgressCircle } from '#/components/layout/ProgressCircle'
import { LoadState } from '#/components/lists/LoadState'
import { Carousel } from '#/components/media/Carousel'
import { getDateIsoString } from '#/core/dates/dates'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { achievementActions, achievementNames } from '#/leaderboard/achievements/slice'
import { leaderboardActions } from '#/leaderboard/requests'
import { loggedInUserSelector } from '#/profile/selectors'
import { atpEngagementTypes, reportEngagement } from '#/training/engagement/requests'
import { DEPPageContainer } from '#/training/kit/containers'
import type { Question } from '#/training/records'
import { awaitingTrainingActions as actions } from '#/training/requests'
import { QuizCard } from '#/training/study/QuizCard'
import { createQuizDeck } from '#/training/study/quizDeck'
import { useCategoryQuestions, useQuestionsLoad } from '#/training/study/useQuestions'

type Props = ScreenProps<typeof NAV_ROUTES.QUIZ_PAGE>

const NONE_ANSWERED = { numCorrect: 0, numIncorrect: 0 }

/** An open page is reused for the next category, whose quiz starts anew. */
export const QuizPage = (props: Props) => (
  <Quiz key={props.route.params.selectedCategory.categorySlug} {...props} />
)

function Quiz({ route, navigation }: Props) {
  const { categorySlug, displayName } = route.params.selectedCategory
  const dispatch = useDispatch()
  const isSignedIn = Boolean(useSelector(loggedInUserSelector))
  const questions = useCategoryQuestions(categorySlug)
  // The initializer runs on the first render only, so the random order holds for as long as this
  // quiz stays mounted.
  const [cards, setCards] = useState(() => createQuizDeck(questions))
  const load = useQuestionsLoad(cards)
  const [answered, setAnswered] = useState(NONE_ANSWERED)
  const { numCorrect, numIncorrect } = answered
  // Every answered question raises exactly one of the two counts, so their sum is the index of the
  // next. With 3 correct and 1 incorrect it is 4, the fifth card. It is also the key of the scroll
  // view below, so each question mounts a new QuizCard with no picks left over from the one
  // before.
  const index = numCorrect + numIncorrect
  const card = cards[index]
  // The length check keeps a deck that is still empty from passing as a finished quiz.
  const isFinished = cards.length > 0 && !card

  // The page may open before the questions are there. Later ones don't change a quiz under way.
  if (!cards.length && questions.length) {
    // The deck can be empty even when there are questions, as those without a valid answer are
    // left out. Setting a new empty array during render would then repeat without end, hence the
    // check on its length.
    const deck = createQuizDeck(questions)
    if (deck.length) setCards(deck)
  }

  const subTitle = isFinished ? 'Results' : `${numCorrect} Correct / ${numIncorrect} Incorrect`
  // Passes the tally to the header, since navigationOptions can only read it from the route
  // parameters. It runs as an effect because a render must not update the navigator.
  useEffect(() => navigation.setParams({ subTitle } as never), [navigation, subTitle])
  useEffect(
    () => () => {
      // Runs as cleanup when the quiz unmounts, not when it finishes, because the result cards
      // still need the picks.
      dispatch(request(actions.RESET_QUIZ_GUESSES))
    },
    [dispatch],
  )

  function onQuestionAnswered(isCorrect: boolean) {
    // Counts as correct only when the first pick was right. A question solved on a later try goes
    // to the incorrect side.
    const next = isCorrect
      ? { numCorrect: numCorrect + 1, numIncorrect }
      : { numCorrect, numIncorrect: numIncorrect + 1 }
    // Reports on the last question only, and passes the new count because the state still has the
    // old one. In a deck of 10 at index 9 with 7 correct, a right last answer reports 8.
    if (index + 1 === cards.length) report(next.numCorrect)
    setAnswered(next)
  }

  function report(score: number) {
    // The score is saved for everyone. Achievements, engagement and leaderboard follow only for a
    // signed-in user.
    dispatch(request(actions.SAVE_QUIZ_SCORE, { category: categorySlug, score }))
    if (!isSignedIn) return
    const achievements = [{ name: achievementNames.STAR_STUDENT }]
    const check = { achievements, doneAt: getDateIsoString() }
    const quiz = { slug: categorySlug, displayName }
    dispatch(request(achievementActions.CHECK_USER_ACHIEVEMENTS, check))
    dispatch(reportEngagement(atpEngagementTypes.COMPLETED_QUIZ))
    dispatch(request(leaderboardActions.HANDLE_SPECIFIC_QUIZ, quiz))
  }

  // Keeps the deck, so the same questions come again in the same order. Zeroing the tally is
  // enough to return to the first card, as the index follows from it.
  function resetQuiz() {
    dispatch(request(actions.RESET_QUIZ_GUESSES))
    setAnswered(NONE_ANSWERED)
  }

  // Comes after all hooks, whose order must not change between renders.
  if (load.state !== 'loaded') return <LoadState load={load} what="questions" />
  return (
    <DEPPageContainer>
      <LiveText hidden>
        {card?.question ?? (isFinished ? `All done, ${numCorrect}/${cards.length} correct` : '')}
      </LiveText>
      <PageScroll
        // Each question begins at its top, also after a long one.
        key={index}
        bounces={false}
      >
        {card && (
          <Animated.View entering={index > 0 ? SlideInRight : undefined} style={styles.card}>
            <QuizCard
              question={card}
              index={index}
              count={cards.length}
              onComplete={onQuestionAnswered}
            />
          </Animated.View>
        )}
        {isFinished && (
          <QuizResult cards={cards} numCorrect={numCorrect} onStartAgain={resetQuiz} />
        )}
      </PageScroll>
    </DEPPageContainer>
  )
}

// The subtitle is set by an effect after the first render, so the title shows dots until then.
QuizPage.navigationOptions = ({ route }: Props) => ({
  title: `Quizzes | ${route.params.subTitle ?? '...'}`,
  palette: LightPalette,
})

type QuizResultProps = {
  cards: readonly Question[]
  numCorrect: number
  onStartAgain: () => void
}

/**
 * Expects at least one card, which isFinished ensures, so the progress never divides by zero: 7 of
 * 10 gives 0.7. The cards must be the deck that was played, because the recorded picks refer to
 * its shuffled choices.
 */
function QuizResult({ cards, numCorrect, onStartAgain }: QuizResultProps) {
  const { width } = useWindowDimensions()
  const count = cards.length
  return (
    <>
      <View style={styles.result}>
        <QuizResultContainer>
          <Text
            accessibilityRole="header"
            accessibilityLabel="All Done"
            tone="contrast"
            scale="xl"
            weight="heading"
          >
            ALL DONE!
          </Text>
          <ProgressCircle size={200} progress={numCorrect / count} animate>
            <QuizResults>
              <Text accessibilityLabel="Number Correct" tone="contrast" scale="xl" weight="heading">
                {`${numCorrect}/${count}`}
              </Text>
              <Text accessibilityLabel="Correct Answers" tone="contrast" scale="s" weight="heading">
                CORRECT ANSWERS
              </Text>
            </QuizResults>
          </ProgressCircle>
        </QuizResultContainer>
        <Button accessibilityLabel="Take This Quiz Again Button" onPress={onStartAgain}>
          Take This Quiz Again
        </Button>
      </View>
      <Carousel
        accessibilityLabel="Results Carousel"
        data={cards}
        itemWidth={width - Spacing.xl}
        renderItem={({ item, itemIndex }) => (
          <QuizCard question={item} index={itemIndex} count={count} showResults />
        )}
      />
    </>
  )
}

const QuizResultContainer = styled(View, {
  alignItems: 'center',
  gap: Spacing.l,
  marginTop: Spacing.l,
  marginBottom: Spacing.xxl,
})
const QuizResults = styled(View, { alignItems: 'center' })

/**
 * The result block has its own padding, while the carousel beside it is left out of it and spans
 * the page.
 */
const styles = StyleSheet.create({
  card: { marginVertical: Spacing.l },
  result: { padding: Spacing.l },
})
