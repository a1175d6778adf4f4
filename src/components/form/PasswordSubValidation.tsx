import { StyleSheet, View } from 'react-native'
import { Text } from '#/components/base/Text'
import { type FieldError, VALIDATION_TYPES } from '#/components/form/errors'
import type { FieldMeta } from '#/components/form/fields'
import { useTheme } from '#/design/theme'

const RULES = [
  { text: '8+ Char', type: VALIDATION_TYPES.MIN_LENGTH },
  { text: 'abc', type: VALIDATION_TYPES.LOWERCASE_CHARACTER },
  { text: 'ABC', type: VALIDATION_TYPES.UPPERCASE_CHARACTER },
  { text: '123', type: VALIDATION_TYPES.NUMERIC },
  { text: '$%&', type: VALIDATION_TYPES.SPECIAL_CHARACTER },
]

/** Marks which rules a new password meets. */
export function PasswordSubValidation({ meta, error }: { meta: FieldMeta; error?: FieldError }) {
  const tones = useTheme().text
  const failed = new Set(Array.isArray(error) ? error.map(({ type }) => type) : [])
  return (
    <View style={styles.row}>
      {RULES.map(({ text, type }) => {
        const verdict = failed.has(type) ? 'negative' : 'positive'
        const color = tones[meta.dirty ? verdict : 'subtle']
        return (
          <Text key={type} scale="s" weight="heading" style={[styles.marker, { color }]}>
            {text}
          </Text>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 39 },
  marker: { flex: 1, textAlign: 'center' },
})
