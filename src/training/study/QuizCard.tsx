/*
 * Shows one quiz question with its choices, either to be answered or as a read-only result. A
 * press adds the choice to local state and sends all picks so far to the store; once the right one
 * is among them, a timer runs and then tells the parent whether the first pick was right. In
 * results mode the picks come from the store instead, and no choice can be pressed. Picks are
 * indexes into the choices as ordered in the given question, so results need the same shuffled
 * question that was answered.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { request } from '#/core/requests/request'
import { FilledCheck } from '#/design/icons/FilledCheck'
import { UnfilledCircle } from '#/design/icons/UnfilledCircle'
import { useTheme } from '#/design/theme'
import { BorderRadius, Shadows, Spacing } from '#/design/tokens'
import { UpperCaseText } from '#/training/kit/containers'
import type { Question } from '#/training/records'
import { awaitingTrainingActions } from '#/training/requests'
import { selectQuestionDisplayName, selectQuizGuesses } from '#/training/selectors'
import { QuestionPicture } from '#/training/study/QuestionPicture'

/** How long the right answer is shown before the next question. */
const PAUSE_MS = 1000

type QuizCardProps = {
  question: Question
  index: number
  count: number
  /** Called with whether the first pick was right. */
  onComplete?: (isCorrect: boolean) => void
  /** Read-only, with the recorded picks. */
  showResults?: boolean
}

/** A question. Wrong choices can be picked until the right one is found. */
export function QuizCard({ question, index, count, onComplete, showResults }: QuizCardProps) {
  const dispatch = useDispatch()
  const guesses = useSelector(selectQuizGuesses)[question.slug] ?? []
  const [selectedChoices, setSelectedChoices] = useState<readonly number[]>([])
  // While a question is being answered, the marks follow local state and so don't wait for the
  // store.
  const picked = showResults ? guesses : selectedChoices
  // Looks at local picks only. With showResults these stay empty, so the timer below never starts
  // for a result card.
  const isAnswered = selectedChoices.includes(question.answer)

  // A choice can't be picked twice and picking ends at the right one, so a single pick means the
  // first was right. With answer 2, the picks [2] report true and [0, 2] report false.
  const complete = useEffectEvent(() => onComplete?.(selectedChoices.length === 1))
  // Depends on isAnswered alone, so a parent that renders again with a new onComplete doesn't
  // restart the pause. The cleanup drops the timer when the card goes away before it ends.
  useEffect(() => {
    if (!isAnswered) return
    const timer = setTimeout(() => complete(), PAUSE_MS)
    return () => clearTimeout(timer)
  }, [isAnswered])

  function selectChoice(choice: number) {
    // Ignores presses during the pause after the right answer, and repeated presses on a wrong
    // choice, which would otherwise send the guess again.
    if (isAnswered || selectedChoices.includes(choice)) return
    const choices = [...selectedChoices, choice]
    setSelectedChoices(choices)
    // Sends the whole list and not just the new pick, in the order of picking. It uses the local
    // copy because selectedChoices still has the old value until the next render.
    const guess = { question, selectedChoices: choices }
    dispatch(request(awaitingTrainingActions.SAVE_QUIZ_GUESS, guess, { globalLoad: false }))
  }

  return (
    <View style={styles.place}>
      <QuizCardContainer>
        <QuizCardHeader>
          <Text scale="s" weight="subheading">{`QUESTION ${index + 1}/${count}`}</Text>
        </QuizCardHeader>
        <View style={styles.content}>
          <UpperCaseText scale="s" weight="heading" tone="contrast" style={styles.centered}>
            {selectQuestionDisplayName(question)}
          </UpperCaseText>
          <View style={styles.question}>
            <Text style={styles.centered}>{question.question}</Text>
            <QuestionPicture image={question.image} />
          </View>
        </View>
        {question.choices.map((choice, at) => (
          <Choice
            // biome-ignore lint/suspicious/noArrayIndexKey: two choices may read the same
            key={at}
            text={choice}
            isRight={at === question.answer}
            isPicked={picked.includes(at)}
            onPress={showResults ? undefined : () => selectChoice(at)}
          />
        ))}
      </QuizCardContainer>
    </View>
  )
}

type ChoiceProps = { text: string; isRight: boolean; isPicked: boolean; onPress?: () => void }

function Choice({ text, isRight, isPicked, onPress }: ChoiceProps) {
  const theme = useTheme()
  // Only a picked choice gets a color, so the right answer isn't given away while the question is
  // open.
  const tone = isPicked ? (isRight ? 'positive' : 'negative') : 'default'
  // A wrong pick keeps the empty circle and is told apart by its color and by the spoken result.
  const Marker = isPicked && isRight ? FilledCheck : UnfilledCircle
  const result = isPicked ? (isRight ? 'Right' : 'Wrong') : undefined
  const row = [styles.choice, { borderTopColor: theme.background.level1 }]
  const content = (
    <>
      <Marker size={16} color={isPicked ? theme.text[tone] : undefined} />
      <Text scale="s" tone={tone} style={styles.choiceText}>
        {text}
      </Text>
    </>
  )
  // Without onPress the row is a plain view, still grouped as one element for screen readers but
  // not offered as something to press.
  return onPress ? (
    <Touchable
      accessibilityLabel={text}
      accessibilityValue={{ text: result }}
      activeOpacity={0.9}
      onPress={onPress}
      style={row}
    >
      {content}
    </Touchable>
  ) : (
    <View accessible accessibilityValue={{ text: result }} style={row}>
      {content}
    </View>
  )
}

/** Grows with long texts. */
const QuizCardContainer = styled(View, ({ background }) => ({
  ...Shadows.hardBlockDark,
  width: '100%',
  minHeight: 400,
  borderRadius: BorderRadius,
  backgroundColor: background.level0,
}))

/**
 * Repeats the container's radius on its upper corners, because the container doesn't clip its
 * children and square corners would stick out.
 */
const QuizCardHeader = styled(View, ({ background }) => ({
  alignItems: 'center',
  padding: Spacing.s,
  borderTopLeftRadius: BorderRadius,
  borderTopRightRadius: BorderRadius,
  backgroundColor: background.level1,
}))

const styles = StyleSheet.create({
  place: { paddingHorizontal: Spacing.m },
  content: { flexGrow: 1, alignItems: 'center', padding: Spacing.m },
  question: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  centered: { textAlign: 'center' },
  choice: { flexDirection: 'row', alignItems: 'center', padding: Spacing.m, borderTopWidth: 1 },
  choiceText: { flex: 1, marginLeft: Spacing.s },
})
