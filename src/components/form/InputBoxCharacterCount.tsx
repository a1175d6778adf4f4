import { StyleSheet } from 'react-native'
import { Text } from '#/components/base/Text'
import { MAX_LENGTH } from '#/components/form/limits'
import { counted } from '#/core/utils/format'

export type CharacterCountProps = { value?: string; maxCharacterCount?: number }

/** How much room a text field has left. */
export function InputBoxCharacterCount({
  value = '',
  maxCharacterCount = MAX_LENGTH.STANDARD,
}: CharacterCountProps) {
  const left = maxCharacterCount - value.length
  const text =
    left < 0
      ? `${counted(-left, 'character')} over the limit`
      : value
        ? `${counted(left, 'character')} left`
        : `${counted(maxCharacterCount, 'character')} allowed`
  return (
    <Text
      accessibilityLabel="Characters Allowed"
      scale="s"
      weight={left < 0 ? 'heading' : 'subheading'}
      tone={left <= 10 ? 'negative' : 'nonessential'}
      style={styles.line}
    >
      {text}
    </Text>
  )
}

const styles = StyleSheet.create({ line: { textAlign: 'right' } })
