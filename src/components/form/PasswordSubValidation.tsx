/*
 * Turns the error of a password field into five markers, and into accessibility props for the
 * input itself. Both parts look up the same rule table through `fails`, so what is seen and what
 * is read out agree. Nothing here checks the password: a rule counts as met when the error does
 * not list it, so the validator must report every failed rule at once.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '#/components/base/Text'
import { type FieldError, VALIDATION_TYPES } from '#/components/form/errors'
import type { FieldMeta } from '#/components/form/fields'
import { Check } from '#/design/icons/Check'
import { Close } from '#/design/icons/Close'
import { useTheme } from '#/design/theme'
import { FontSizes } from '#/design/tokens'

/**
 * `type` must be unique, as it is also the React key. `text` is both the visible marker and the
 * wording of the hint.
 */
const RULES = [
  { text: '8+ Char', type: VALIDATION_TYPES.MIN_LENGTH },
  { text: 'abc', type: VALIDATION_TYPES.LOWERCASE_CHARACTER },
  { text: 'ABC', type: VALIDATION_TYPES.UPPERCASE_CHARACTER },
  { text: '123', type: VALIDATION_TYPES.NUMERIC },
  { text: '$%&', type: VALIDATION_TYPES.SPECIAL_CHARACTER },
]

/**
 * Without an error, or with one that is not a list, no rule fails.
 */
const fails = (error: FieldError | undefined, rule: string) =>
  Array.isArray(error) && error.some(({ type }) => type === rule)

/**
 * The markers read failures from `error` alone; `meta` only tells whether the field was changed.
 */
type PasswordSubValidationProps = { meta: FieldMeta; error?: FieldError; id?: string }

/** Marks which rules a new password meets, for those who see no colours as well. */
export function PasswordSubValidation({ meta, error, id }: PasswordSubValidationProps) {
  const tones = useTheme().text
  return (
    <View id={id} role="list" style={styles.row}>
      {RULES.map(({ text, type }) => {
        const isMet = !fails(error, type)
        const Mark = isMet ? Check : Close
        // With NUMERIC as the sole error, a changed field shows '123' as negative and the other
        // four as positive. Before any change all five are subtle.
        const color = tones[!meta.dirty ? 'subtle' : isMet ? 'positive' : 'negative']
        return (
          <View
            key={type}
            accessible
            role="listitem"
            accessibilityLabel={meta.dirty ? `${text}: ${isMet ? 'met' : 'missing'}` : text}
            style={styles.marker}
          >
            <Text scale="s" weight="heading" style={[styles.text, { color }]}>
              {text}
            </Text>
            <View style={styles.mark}>
              {meta.dirty ? <Mark size={FontSizes.s} color={color} /> : null}
            </View>
          </View>
        )
      })}
    </View>
  )
}

/**
 * Ties a password to the markers with this `id`, for screen readers: no text says what is wrong with
 * it, or that it is missing.
 */
export function describedByRules(id: string | undefined, { dirty, touched, error }: FieldMeta) {
  // Errors for UPPERCASE_CHARACTER and NUMERIC give the hint 'Missing: ABC, 123', in table order
  // whatever the order of the errors.
  const missing = RULES.filter(({ type }) => fails(error, type)).map(({ text }) => text)
  return {
    'aria-invalid': Boolean(error && (dirty || touched)),
    'aria-describedby': id,
    accessibilityHint: dirty && missing.length ? `Missing: ${missing.join(', ')}` : undefined,
  }
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 39 },
  marker: { flex: 1, alignItems: 'center' },
  text: { textAlign: 'center' },
  mark: { height: FontSizes.s },
})
