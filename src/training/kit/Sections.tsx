import { type ComponentRef, isValidElement, type ReactElement, type RefObject } from 'react'
import { type ScrollView, View } from 'react-native'
import { Margin } from '#/components/base/spacing'
import { Text } from '#/components/base/Text'
import { CollapsibleItem } from '#/components/lists/CollapsibleItem'

/** A paragraph, a list, a part with a heading of its own, or an element with a key. */
export type Block =
  | string
  | { bullets: readonly string[] }
  | { heading: string; content: readonly Block[] }
  | ReactElement

export interface Section {
  title: string
  content: readonly Block[]
}

type SectionsProps = {
  sections: readonly Section[]
  /** The page that scrolls the sections. */
  scrollRef: RefObject<ComponentRef<typeof ScrollView> | null>
  /** Whether all are closed at first; otherwise the first is open. */
  isClosed?: boolean
}

/** Titles that unfold their text. */
export const Sections = ({ sections, scrollRef, isClosed }: SectionsProps) =>
  sections.map(({ title, content }, index) => (
    <CollapsibleItem
      key={title}
      title={title}
      level={1}
      expanded={index === 0 && !isClosed}
      scrollRef={scrollRef}
    >
      <Blocks content={content} />
    </CollapsibleItem>
  ))

export const Blocks = ({ content }: { content: readonly Block[] }) =>
  content.map((block, index) => (
    <View key={keyOf(block)} style={index > 0 && (hasHeading(block) ? Margin.top.m : Margin.top.s)}>
      {draw(block)}
    </View>
  ))

function keyOf(block: Block) {
  if (typeof block === 'string') return block
  if (isValidElement(block)) return block.key
  return 'heading' in block ? block.heading : block.bullets[0]
}

const hasHeading = (block: Block) => typeof block === 'object' && 'heading' in block

function draw(block: Block) {
  if (typeof block === 'string') return <Text scale="s">{block}</Text>
  if (isValidElement(block)) return block
  if ('bullets' in block)
    return block.bullets.map((line) => <Text key={line} scale="s">{`• ${line}`}</Text>)
  if ('heading' in block)
    return (
      <>
        <SubHeading>{block.heading}</SubHeading>
        <Blocks content={block.content} />
      </>
    )
}

export const SubHeading = ({ children }: { children: string }) => (
  <Text
    accessibilityRole="header"
    scale="s"
    tone="contrast"
    weight="heading"
    style={Margin.bottom.s}
  >
    {children}
  </Text>
)
