/*
 * Collects examples of small display parts in a record that maps a label to a component: progress
 * displays, chips, radio circles, collapsible rows, an animated value and two kinds of text.
 * Examples that need state, a ref or a hook are components of their own above the record, while
 * the rest are inline functions that return fixed markup. No state passes between examples; they
 * have only module constants in common, so each can be mounted alone.
 */
import { type ComponentRef, useRef, useState } from 'react'
import { ScrollView, View } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { Button } from '#/components/base/Button'
import { Text } from '#/components/base/Text'
import { FilledCircle, FilledCircleWrapper, UnfilledCircle } from '#/components/form/radioParts'
import { Chip } from '#/components/layout/Chip'
import { HtmlText } from '#/components/layout/HtmlText'
import { MoreText } from '#/components/layout/MoreText'
import { ProgressBar } from '#/components/layout/ProgressBar'
import { ProgressCircle } from '#/components/layout/ProgressCircle'
import { useAnimatedTimingValue } from '#/components/layout/useAnimatedTimingValue'
import { CollapsibleItem } from '#/components/lists/CollapsibleItem'
import { StarFilled } from '#/design/icons/StarFilled'
import type { Examples } from './examples.ts'
import { Column, Row } from './layout.tsx'

const story =
  'Basic training takes seven and a half weeks. You will learn to march, to shoot and to work together, and you will be fitter than ever.'

/**
 * Each title is also the React key of its row, so no two may be equal. The first two contain HTML
 * entities as plain characters, which a JavaScript string does not decode; what appears on screen
 * depends on how the row treats its title.
 */
const chapters = [
  'Integrity &amp; Service',
  'Position 90&deg;',
  'Money',
  'Shoes',
  'Packing',
  'Taxes',
  'Nutrition',
  'Benefits',
]

/**
 * Varies the rows by index: levels alternate 0, 1, 0, 1, row 0 is passed as expanded with an extra
 * element, and row 2 alone gets an options handler. For the other rows `titleComponent` is
 * `false`, which React renders as nothing.
 */
function Chapters() {
  // Still null while the rows render for the first time, because React fills it when the scroll
  // view mounts. A row must therefore read `current` later, in a handler or an effect.
  const page = useRef<ComponentRef<typeof ScrollView>>(null)
  return (
    <ScrollView ref={page} style={{ height: 400 }}>
      {chapters.map((title, i) => (
        <CollapsibleItem
          key={title}
          title={title}
          scrollRef={page}
          level={i % 2}
          expanded={i === 0}
          titleComponent={i === 0 && <Text tone="positive">Done</Text>}
          onOptionsPressed={i === 2 ? () => undefined : undefined}
        >
          <Text>{story}</Text>
          <Text>{story}</Text>
        </CollapsibleItem>
      ))}
    </ScrollView>
  )
}

function Fading() {
  const [show, hide, value] = useAnimatedTimingValue(0.2)
  // Reading the shared value inside this callback is what ties the style to it. The opacity then
  // follows the animation without a new render of the component.
  const fade = useAnimatedStyle(() => ({ opacity: value.get() }))
  return (
    <Row style={{ padding: 16 }}>
      <Button width={100} onPress={show}>
        Show
      </Button>
      <Button width={100} onPress={hide}>
        Hide
      </Button>
      <Animated.View aria-hidden style={fade}>
        <StarFilled size={40} />
      </Animated.View>
    </Row>
  )
}

/**
 * The step of 5 modulo 16 keeps the score between 0 and 15, so `score / 15` stays between 0 and 1.
 * From 12 (0.8) it goes to 17 % 16 = 1, then 6, 11 and 0, which shows the circle shrinking as well
 * as growing.
 */
function Score() {
  const [score, setScore] = useState(12)
  return (
    <Row style={{ padding: 16 }}>
      <ProgressCircle progress={score / 15} size={160} animate>
        <Text scale="xl" weight="heading" tone="contrast">{`${score}/15`}</Text>
        <Text scale="s">Correct</Text>
      </ProgressCircle>
      <Button width={100} onPress={() => setScore((score + 5) % 16)}>
        Next
      </Button>
    </Row>
  )
}

export const helpers: Examples = {
  ProgressCircle: Score,
  'ProgressCircle, other states': () => (
    <Row style={{ padding: 16 }}>
      <ProgressCircle progress={0} size={80} />
      <ProgressCircle progress={0.5} size={80} strokeWidth={8} filledStrokeColor="crimson" />
      <ProgressCircle progress={1} size={80} />
    </Row>
  ),
  Chip: () => (
    <Row style={{ padding: 16 }}>
      <Chip text="4/10" />
      <Chip text="MAX: 39" variant="positive" style={{ minWidth: 90 }} />
      <Chip text="MIN: 50" variant="negative" style={{ minWidth: 90 }} />
    </Row>
  ),
  'Radio circles': () => (
    <Row style={{ padding: 16 }}>
      <UnfilledCircle size={24} />
      <UnfilledCircle size={24}>
        <FilledCircleWrapper>
          <FilledCircle size={12} />
        </FilledCircleWrapper>
      </UnfilledCircle>
    </Row>
  ),
  CollapsibleItem: Chapters,
  'CollapsibleItem without a title': () => (
    <CollapsibleItem
      titleComponent={<Text style={{ flex: 1, padding: 16 }}>May: 88 points</Text>}
      hideTitleComponentExpanded={false}
    >
      <ProgressBar progress={88} unfilledColor="lightgrey" />
    </CollapsibleItem>
  ),
  useAnimatedTimingValue: Fading,
  // The values here are 12.5 and 60, whereas ProgressCircle is given fractions up to 1. Don't
  // carry a number over from one component to the other.
  ProgressBar: () => (
    <Column>
      <ProgressBar progress={12.5} unfilledColor="lightgrey" />
      <ProgressBar progress={60} width={16} radius={8} unfilledColor="lightgrey" />
    </Column>
  ),
  // Text can be one string or a list of parts. The parts here have 8, 5, 5 and 4 characters, 22 in
  // all, so a limit of 12 characters falls inside the second part and not on a boundary.
  MoreText: () => (
    <Column>
      <MoreText text={story} />
      <MoreText text={['Seen by ', 'Ann, ', 'Bob, ', 'Cleo']} lengthLimit={12} />
      <MoreText text="Short" />
    </Column>
  ),
  // The template literal keeps its line breaks and indentation, so the component also receives
  // whitespace inside the paragraph and between the paragraph and the list.
  HtmlText: () => (
    <View style={{ padding: 16 }}>
      <HtmlText
        html={`<h2>Your pay</h2><p>You are paid <b>twice a month</b>, <i>also</i> in training.
          Read <a href="https://example.org/pay">the table</a>.</p>
          <ol><li>Open an account</li><li>Bring its number</li></ol>`}
      />
    </View>
  ),
}
