import { StyleSheet } from 'react-native'
import { Text } from '#/components/base/Text'
import { MAX_LENGTH } from '#/components/form/limits'

export type CharacterCountProps = { value?: string; maxCharacterCount?: number }

/** How much room a text field has left. */
export function InputBoxCharacterCount({
  value = '',
  maxCharacterCount = MAX_LENGTH.STANDARD,
}: CharacterCountProps) {
  const left = maxCharacterCount - value.length
  const characters = (count: number) => `${count} character${count === 1 ? '' : 's'}`
  const text =
    left < 0
      ? `${characters(-left)} over the limit`
      : value
        ? `${characters(left)} left`
        : `${maxCharacterCount} characters allowed`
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
