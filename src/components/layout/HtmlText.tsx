import { StyleSheet, View } from 'react-native'
import { Text } from '#/components/base/Text'
import { type HtmlBlock, readHtml } from '#/components/layout/readHtml'
import { handleOpenLink } from '#/core/links/links'
import { FontFamilies, FontSizes, LineHeights, Spacing } from '#/design/tokens'

/** Draws a text of the content service: paragraphs, headings, lists, emphasis and links. */
export function HtmlText({ html }: { html: string }) {
  return (
    <View style={styles.blocks}>
      {readHtml(html).map((block, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the blocks of a text have no other identity
        <Block key={index} {...block} />
      ))}
    </View>
  )
}

function Block({ heading, marker, pieces }: HtmlBlock) {
  const text = (
    <Text
      weight={heading ? 'heading' : undefined}
      accessibilityRole={heading ? 'header' : undefined}
      style={styles.text}
    >
      {pieces.map(({ text, bold, italic, underlined, href }, index) => (
        <Text
          // biome-ignore lint/suspicious/noArrayIndexKey: nor have the pieces of a block
          key={index}
          weight={heading ? 'heading' : bold ? 'bold' : undefined}
          tone={href ? 'action' : undefined}
          onPress={href ? () => handleOpenLink(href) : undefined}
          style={[italic && styles.italic, underlined && styles.underlined]}
        >
          {text}
        </Text>
      ))}
    </Text>
  )
  if (!marker) return text
  return (
    <View style={styles.entry}>
      <Text style={styles.marker}>{marker}</Text>
      {text}
    </View>
  )
}

const lineHeight = LineHeights.body * FontSizes.m

const styles = StyleSheet.create({
  blocks: { gap: Spacing.s },
  text: { flexShrink: 1, lineHeight },
  italic: { fontStyle: 'italic' },
  underlined: { textDecorationLine: 'underline' },
  entry: { flexDirection: 'row' },
  marker: { minWidth: Spacing.l, lineHeight, fontFamily: FontFamilies.openSansRegular },
})
