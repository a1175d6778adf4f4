/*
 * Examples of the basic widgets for the gallery, built mostly by running through lists of scales,
 * tones and sizes. Spaces and OnColour take their colours from useTheme, so they have to be
 * rendered inside a ThemeProvider, which the gallery's Page puts around every example.
 */
import { View } from 'react-native'
import { Button } from '#/components/base/Button'
import { Heading } from '#/components/base/Heading'
import { LoadingView } from '#/components/base/LoadingView'
import { Margin, Padding } from '#/components/base/spacing'
import { Text } from '#/components/base/Text'
import { useTheme } from '#/design/theme'
import type { Examples } from './examples.ts'
import { Column, Row } from './layout.tsx'

/**
 * Kept as literals, so that each entry is checked against what the widget's prop accepts; a plain
 * string array would lose that.
 */
const scales = ['xxs', 'xs', 's', 'm', 'l', 'xl', 'xxl'] as const
/**
 * The tones utility and cui are left out here, as OnColour shows them on a coloured ground.
 */
const tones = [
  'contrast',
  'default',
  'subtle',
  'nonessential',
  'action',
  'positive',
  'warning',
  'negative',
] as const
const sizes = ['xxs', 'xs', 's', 'm', 'l', 'xl', 'xxl', 'xxxl'] as const

/**
 * Makes spacing visible: the outer bar grows with the padding of each size, while the inner square
 * and its margin stay the same, so rows differ only by padding.
 */
function Spaces() {
  const { background } = useTheme()
  // Without flex-start the bar could be stretched by its parent, and its width would no longer
  // show the padding.
  const bar = { alignSelf: 'flex-start', backgroundColor: background.level2 } as const
  const inner = { width: 8, height: 8, backgroundColor: background.action }
  return (
    <Column>
      {sizes.map((size) => (
        <Row key={size}>
          <View style={[bar, Padding.horizontal[size]]}>
            <View style={[inner, Margin.horizontal.s]} />
          </View>
          <Text scale="s">{size}</Text>
        </Row>
      ))}
    </Column>
  )
}

function OnColour() {
  const { background } = useTheme()
  return (
    <Column style={{ backgroundColor: background.cui }}>
      <Text tone="utility">utility</Text>
      <Text tone="cui">cui</Text>
    </Column>
  )
}

export const base: Examples = {
  Text: () => (
    <Column>
      <Row>
        {scales.map((scale) => (
          <Text key={scale} scale={scale}>
            {scale}
          </Text>
        ))}
      </Row>
      <Text weight="heading">Heading face</Text>
      <Text weight="subheading">Subheading face</Text>
      <Text weight="bold">Bold body face</Text>
      <Row>
        {tones.map((tone) => (
          <Text key={tone} tone={tone}>
            {tone}
          </Text>
        ))}
      </Row>
      <OnColour />
      <Text tone="action" onPress={() => undefined}>
        A link in a text
      </Text>
    </Column>
  ),
  // The plain headings show the defaults, and those beside them override weight, scale or tone.
  Heading: () => (
    <Column>
      <Heading>Connections</Heading>
      <Heading weight="bold" scale="l" tone="default">
        In another face
      </Heading>
      <Heading type="secondary">Your recruiter</Heading>
      <Heading type="secondary" scale="s">
        Smaller
      </Heading>
    </Column>
  ),
  'Margin and Padding': Spaces,
  // The text and button are there to be covered, and the outer View holds them together with the
  // layer.
  LoadingView: () => (
    <View>
      <Column>
        <Text>Something is on its way to the page below this layer.</Text>
        <Button>Covered</Button>
      </Column>
      <LoadingView accessibilityLabel="Navigating" />
    </View>
  ),
}
