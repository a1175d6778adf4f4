/*
 * Lets the user swipe through the unlearned questions of one category, with an extra end card
 * behind the last. The deck is held in state once the questions are there, while learned progress
 * comes from the store, so marking a card doesn't pull it out of the deck being swiped. Scroll
 * events set the position, the position picks the current card, and the buttons below act on that
 * card. Moving on only scrolls the list and lets its scroll events bring the position along.
 */
import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import {
  type FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { CornerButton } from '#/components/base/CornerButton'
import { Margin } from '#/components/base/spacing'
import { useIsFirstPress } from '#/components/base/useIsFirstPress'
import { PageScroll } from '#/components/layout/PageScroll'
import { LoadState } from '#/components/lists/LoadState'
import { Carousel } from '#/components/media/Carousel'
import { showActionSheet } from '#/components/sheets/showActionSheet'
import { goBack } from '#/core/navigation/requests'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { accessibilityElementsHidden } from '#/core/utils/accessibility'
import { shuffle } from '#/core/utils/shuffle'
import { HorizontalEllipses } from '#/design/icons/HorizontalEllipses'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { IconSizes, Spacing } from '#/design/tokens'
import { atpEngagementTypes, reportEngagement } from '#/training/engagement/requests'
import { DEPContentContainer, DEPPageContainer } from '#/training/kit/containers'
import type { Question } from '#/training/records'
import { awaitingTrainingActions as actions } from '#/training/requests'
import { selectCompletedFlashcards } from '#/training/selectors'
import { EndCard, FlashCard } from '#/training/study/FlashCard'
import { useCategoryQuestions, useQuestionsLoad } from '#/training/study/useQuestions'

type Props = ScreenProps<typeof NAV_ROUTES.FLASH_CARDS_PAGE>

/** The card behind the last question. */
const END = 'end'
type Card = Question | typeof END

/** An open page is reused for the next category, whose cards are others. */
export const FlashCardsPage = (props: Props) => (
  <FlashCards key={props.route.params.selectedCategory.categorySlug} {...props} />
)

function FlashCards({ route, navigation }: Props) {
  const { categorySlug } = route.params.selectedCategory
  const dispatch = useDispatch()
  const questions = useCategoryQuestions(categorySlug)
  // Falls back to an empty list when the store holds nothing for this category, so that nothing
  // counts as learned.
  const learnedSlugs = useSelector(selectCompletedFlashcards)[categorySlug] ?? []
  const isLearned = ({ slug }: Question) => learnedSlugs.includes(slug)
  const cardWidth = useWindowDimensions().width - Spacing.l
  const list = useRef<FlatList<Card>>(null)
  const [position, setPosition] = useState(0)
  /** The slugs marked on this page: the store has them only after they are written. */
  const marked = useRef(new Set<string>())

  // Shuffles anew at each call, so it may only run when the set is first filled. Calling it on
  // every render would reorder the cards under the user's thumb.
  const unlearned = () => shuffle(questions.filter((question) => !isLearned(question)))
  /** All questions of the category, and those that are practiced, as they were when the page opened. */
  const [set, setSet] = useState(() => ({ all: questions, cards: unlearned() }))
  // The page may open before the questions are there.
  if (!set.all.length && questions.length) setSet({ all: questions, cards: unlearned() })

  const { all, cards } = set
  const load = useQuestionsLoad(all)
  const data: Card[] = [...cards, END]
  // Undefined on the end card: with 5 cards, positions 0 to 4 are questions and position 5 is END.
  // It is also undefined while there are no questions, which is why the checks on it ask for
  // all.length too.
  const card = cards[position]
  // "Start Over" takes the place of "Keep Practicing" behind the last card.
  const isFirstPress = useIsFirstPress(all.length > 0 && !card)
  const onFirstPress = (act: () => void) => () => isFirstPress() && act()
  const learnedCount = all.filter(isLearned).length
  // Without the length check an empty set would count as learned, since 0 equals 0.
  const isSetLearned = all.length > 0 && learnedCount === all.length

  // Ignores an index outside the deck, for which a FlatList throws. The position is not set here:
  // handleScroll updates it while the list moves.
  function scrollTo(index: number) {
    if (index < 0 || index >= data.length) return
    list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: true })
  }

  function learn(question: Question) {
    const { slug } = question
    // The ref bridges the time until the store has a slug, so two cards marked in quick succession
    // both count.
    const isMarked = (each: Question) => isLearned(each) || marked.current.has(each.slug)
    // Must be read before the slug is added to the ref, because afterwards isMarked is true for
    // this question in any case.
    const isNew = !isMarked(question)
    marked.current.add(slug)
    dispatch(
      request(actions.SAVE_FLASHCARD_SLUG, { slug, category: categorySlug }, noLoadingOverlay),
    )
    scrollTo(position + 1)
    // Lets completion through only on the mark that finishes the category. With 3 questions of
    // which 2 are learned, marking the third passes both checks. Swiping back and marking it again
    // saves the slug once more but stops here.
    if (!isNew || !all.every(isMarked)) return
    dispatch(request(actions.COMPLETE_FLASH_CARDS, { cards }, noLoadingOverlay))
    dispatch(reportEngagement(atpEngagementTypes.COMPLETED_FLASHCARDS))
  }

  function reset() {
    dispatch(request(actions.RESET_FLASHCARD_CATEGORY_PROGRESS, categorySlug, noLoadingOverlay))
    marked.current.clear()
    // Takes all questions in the category's own order. Calling unlearned() here would still filter
    // by the progress of this render, which the reset dispatched above has not changed.
    setSet({ all, cards: [...all] })
    setPosition(0)
    list.current?.scrollToOffset({ offset: 0, animated: true })
  }

  // Sees the cards and the reset of the latest render, although the header button is set up only
  // when navigation changes. A plain closure there would go on shuffling the first deck.
  const openMenu = useEffectEvent(() =>
    showActionSheet({
      actions: [
        { title: 'Shuffle', action: () => setSet({ all, cards: shuffle(cards) }) },
        { title: 'Reset', action: reset },
      ],
    }),
  )
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <MenuButton onPress={() => void openMenu()} /> })
  }, [navigation])

  /** The buttons belong to a card as soon as most of it is in view, also for a fast thumb. */
  function handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    // With a card width of 300, an offset of 560 gives 1.87, which is 0.13 from card 2, so the
    // position becomes 2. An offset of 450 gives 1.5 and leaves the position as it was. This
    // relies on cardWidth being the same width the carousel gets.
    const cardsPassed = nativeEvent.contentOffset.x / cardWidth
    const nearest = Math.round(cardsPassed)
    if (Math.abs(cardsPassed - nearest) < 0.15) setPosition(nearest)
  }

  // Has to stay below the hooks, which React needs to run in the same order on every render.
  if (load.state !== 'loaded') return <LoadState load={load} what="flash cards" />
  return (
    <DEPPageContainer>
      <PageScroll bounces={false}>
        <Carousel<Card>
          ref={list}
          data={data}
          itemWidth={cardWidth}
          onScroll={handleScroll}
          style={Margin.top.l}
          renderItem={({ item, itemIndex }) => (
            // The buttons below belong to the card at this position.
            <View {...accessibilityElementsHidden(itemIndex !== position)} style={styles.card}>
              {item === END ? (
                <EndCard count={data.length}>
                  {isSetLearned
                    ? "You've learned all cards in this set!"
                    : `You have learned ${learnedCount} out of the ${all.length} cards in this set. Continue learning to practice remaining cards.`}
                </EndCard>
              ) : (
                <FlashCard key={item.slug} question={item} index={itemIndex} count={data.length} />
              )}
            </View>
          )}
        />
        <DEPContentContainer>
          {card ? (
            <>
              <Button
                variant="ghost-bold"
                tone="subtle"
                accessibilityLabel="Keep Practicing Button"
                onPress={() => scrollTo(position + 1)}
              >
                Keep Practicing
              </Button>
              <Button accessibilityLabel="Learned Button" onPress={onFirstPress(() => learn(card))}>
                I've Learned This
              </Button>
            </>
          ) : isSetLearned ? (
            <Button onPress={onFirstPress(reset)}>Start Over</Button>
          ) : (
            <>
              <Button
                variant="ghost-bold"
                tone="subtle"
                accessibilityLabel="Start Over Button"
                onPress={onFirstPress(reset)}
              >
                Start Over
              </Button>
              <Button onPress={onFirstPress(() => dispatch(goBack()))}>Continue Learning</Button>
            </>
          )}
        </DEPContentContainer>
      </PageScroll>
    </DEPPageContainer>
  )
}

FlashCardsPage.navigationOptions = ({ route }: Props) => ({
  title: route.params.selectedCategory.displayName,
  palette: LightPalette,
})

const MenuButton = ({ onPress }: { onPress: () => void }) => (
  <CornerButton accessibilityLabel="Ellipses" onPress={onPress}>
    <HorizontalEllipses size={IconSizes.m} color={DarkPalette.text.default} />
  </CornerButton>
)

const styles = StyleSheet.create({ card: { flexGrow: 1, justifyContent: 'center' } })
