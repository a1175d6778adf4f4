import { type ComponentRef, useRef } from 'react'
import { ScrollView, View } from 'react-native'
import { Text } from '#/components/base/Text'
import { HtmlText } from '#/components/layout/HtmlText'
import { MoreText } from '#/components/layout/MoreText'
import { ProgressBar } from '#/components/layout/ProgressBar'
import { CollapsibleItem } from '#/components/lists/CollapsibleItem'
import type { Examples } from './examples.ts'
import { Column } from './layout.tsx'

const story =
  'Basic training takes seven and a half weeks. You will learn to march, to shoot and to work together, and you will be fitter than ever.'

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

function Chapters() {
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

export const helpers: Examples = {
  CollapsibleItem: Chapters,
  ProgressBar: () => (
    <Column>
      <ProgressBar progress={12.5} unfilledColor="lightgrey" />
      <ProgressBar progress={60} width={16} radius={8} unfilledColor="lightgrey" />
    </Column>
  ),
  MoreText: () => (
    <Column>
      <MoreText text={story} />
      <MoreText text={['Seen by ', 'Ann, ', 'Bob, ', 'Cleo']} lengthLimit={12} />
      <MoreText text="Short" />
    </Column>
  ),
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
