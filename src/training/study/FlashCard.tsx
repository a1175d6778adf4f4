/*
 * Draws the study cards: a question card that flips when tapped, and a closing card that doesn't.
 * Both faces of a question card stay mounted on top of each other, and one flag decides their
 * angles and which of them screen readers may reach. The two kinds of card share the container,
 * header and content styles, so they look alike in one deck.
 */
import { type ReactNode, useState } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { accessibilityElementsHidden } from '#/core/utils/accessibility'
import { LightPalette } from '#/design/palettes'
import { BorderRadius, Shadows, Spacing } from '#/design/tokens'
import { MovingView, transition } from '#/platform/motion'
import { UpperCaseText } from '#/training/kit/containers'
import type { Question } from '#/training/records'
import { selectQuestionDisplayName } from '#/training/selectors'
import { QuestionPicture } from '#/training/study/QuestionPicture'

/**
 * `index` counts from zero, so index 0 of 12 is labelled "CARD 1/12".
 */
type FlashCardProps = { question: Question; index: number; count: number }

/** A question that turns over to its answer. */
export function FlashCard({ question, index, count }: FlashCardProps) {
  // The side belongs to the mounted component: passing another `question` without a new React key
  // keeps the side that is showing, which may be the answer.
  const [isFront, setIsFront] = useState(true)
  const label = `CARD ${index + 1}/${count}`
  // `answer` is used as an index into the choices. Where no choice is found there, the back shows
  // an empty text.
  const answer = question.choices[question.answer] ?? ''
  return (
    <Touchable
      // Screen readers would join the labels of the texts, which don't contain the question.
      accessibilityLabel={isFront ? question.question : answer}
      accessibilityHint={`Tap to see ${isFront ? 'answer' : 'question'}`}
      activeOpacity={1}
      onPress={() => setIsFront(!isFront)}
      style={styles.card}
    >
      <Face angle={isFront ? 0 : 180} isHidden={!isFront}>
        <CardText question={question} label={label} text={question.question} hint="answer">
          <QuestionPicture image={question.image} />
        </CardText>
      </Face>
      <Face angle={isFront ? 180 : 360} isHidden={isFront} style={styles.back}>
        <CardText question={question} label={label} text={answer} hint="question" />
      </Face>
    </Touchable>
  )
}

type FaceProps = ViewProps & { angle: number; isHidden: boolean }

/**
 * The two angles always differ by 180 degrees, so with `backfaceVisibility` hidden one face looks
 * at the viewer and the other vanishes. A tap moves the front from 0 to 180 and the back from 180
 * to 360. Ending the back at 0 instead would turn it against the front. The perspective has to
 * precede the rotation in the list to give it depth.
 */
const Face = ({ angle, isHidden, style, children }: FaceProps) => (
  <MovingView
    {...accessibilityElementsHidden(isHidden)}
    style={[styles.face, style, { transform: [{ perspective: 1200 }, { rotateY: `${angle}deg` }] }]}
  >
    <FlashCardContainer>{children}</FlashCardContainer>
  </MovingView>
)

type CardTextProps = {
  question: Question
  label: string
  text: string
  /** What the other side shows. */
  hint: 'answer' | 'question'
  /**
   * Extra content below the text; the front passes the picture of the question, the back passes
   * nothing.
   */
  children?: ReactNode
}

/**
 * Lays out one face. The header and category name are the same on both sides, so just the text,
 * the hint and the picture change with a flip.
 */
const CardText = ({ question, label, text, hint, children }: CardTextProps) => (
  <>
    <CardHeader>{label}</CardHeader>
    <FlashCardContent>
      <UpperCaseText
        scale="s"
        weight="heading"
        tone="contrast"
        accessibilityLabel="Question Display Name"
        style={styles.centered}
      >
        {selectQuestionDisplayName(question)}
      </UpperCaseText>
      <FlashCardQuestionContainer>
        <Text accessibilityLabel="Flash Card Text" style={styles.centered}>
          {text}
        </Text>
        {children}
      </FlashCardQuestionContainer>
      <Text scale="s" accessibilityLabel="Tap to See">
        {`Tap to see ${hint}`}
      </Text>
    </FlashCardContent>
  </>
)

const CardHeader = ({ children }: { children: string }) => (
  <FlashCardHeader>
    <UpperCaseText scale="s" weight="subheading" accessibilityLabel="Card Count">
      {children}
    </UpperCaseText>
  </FlashCardHeader>
)

type EndCardProps = {
  /** How many cards there are, this one included. */
  count: number
  /** What the member has learned. */
  children: string
}

/**
 * Numbers itself as the last card, so a `count` of 10 reads "Card 10/10". The question cards need
 * the same `count`, with this card included, for the numbering to line up.
 */
export const EndCard = ({ count, children }: EndCardProps) => (
  <FlashCardContainer style={styles.end}>
    <CardHeader>{`Card ${count}/${count}`}</CardHeader>
    <FlashCardContent>
      <FlashCardQuestionContainer>
        <Text
          scale="xl"
          weight="heading"
          tone="contrast"
          accessibilityLabel="Great Job Heading"
          style={styles.heading}
        >
          GREAT JOB!
        </Text>
        <Text style={styles.centered}>{children}</Text>
      </FlashCardQuestionContainer>
    </FlashCardContent>
  </FlashCardContainer>
)

/** Grows with long texts. */
const FlashCardContainer = styled(View, {
  ...Shadows.hardBlockDark,
  flexGrow: 1,
  width: '100%',
  minHeight: 300,
  borderRadius: BorderRadius,
  backgroundColor: LightPalette.background.level0,
})

/**
 * Repeats the radius of the container on its top corners, because its own background would
 * otherwise fill them in square.
 */
const FlashCardHeader = styled(View, {
  alignItems: 'center',
  padding: Spacing.s,
  borderTopLeftRadius: BorderRadius,
  borderTopRightRadius: BorderRadius,
  backgroundColor: LightPalette.background.level1,
})

/**
 * Growing here and in the container below passes spare height down to the text, which stays
 * centred while the hint sits at the bottom.
 */
const FlashCardContent = styled(View, { flexGrow: 1, alignItems: 'center', padding: Spacing.l })

const FlashCardQuestionContainer = styled(View, {
  flexGrow: 1,
  alignItems: 'center',
  justifyContent: 'center',
})

/**
 * `card` must stay a row: the negative margin of `back` cancels the full width that the front
 * takes up in it, and the default stretch gives both faces one height. `end` replaces the full
 * width by `auto`, since its side margins would otherwise come on top of 100%.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row' },
  face: { width: '100%', backfaceVisibility: 'hidden', ...transition({ duration: 450 }) },
  // Lies on the front. Unlike with absolute positions, the card is as high as its higher face.
  back: { marginLeft: '-100%' },
  end: { width: 'auto', marginHorizontal: Spacing.s },
  heading: { marginBottom: Spacing.s },
  centered: { textAlign: 'center' },
})
