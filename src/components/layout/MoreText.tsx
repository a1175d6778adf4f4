import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { InlineButton } from '#/components/base/InlineButton'
import { Text, type TextProps } from '#/components/base/Text'
import { Spacing } from '#/design/tokens'

type MoreTextProps = Omit<TextProps, 'children'> & {
  /** A list is cut between its entries, a text between its words. */
  text: string | readonly string[]
  lengthLimit?: number
}

/** A text that is truncated until "More" is pressed. */
export function MoreText({ text, lengthLimit = 100, ...rest }: MoreTextProps) {
  const [expanded, setExpanded] = useState(false)
  const isList = typeof text !== 'string'
  const pieces = isList ? text : text.split(/\b/)
  const shown = countUntil(pieces, lengthLimit)
  const hidden = pieces.length - shown
  const more = isList ? `+${hidden} more` : 'More'
  return (
    <View style={styles.container}>
      <Text testID="text-wrapper" scale="s" tone="subtle" style={styles.text} {...rest}>
        {pieces.length > 0 && `${pieces.slice(0, expanded ? undefined : shown).join('')} `}
        {hidden > 0 && (
          <InlineButton scale="s" style={styles.button} onPress={() => setExpanded(!expanded)}>
            {expanded ? 'Show less' : more}
          </InlineButton>
        )}
      </Text>
    </View>
  )
}

/** How many pieces it takes to reach this length. */
function countUntil(pieces: readonly string[], length: number): number {
  let sum = 0
  const count = pieces.findIndex((piece) => {
    const enough = sum >= length
    sum += piece.length
    return enough
  })
  return count < 0 ? pieces.length : count
}

const styles = StyleSheet.create({
  // Browsers would widen both to the longest word.
  container: { flexDirection: 'row', maxWidth: '100%' },
  text: { flexShrink: 1, minWidth: 0, marginLeft: Spacing.xs },
  button: { textDecorationLine: 'underline' },
})
