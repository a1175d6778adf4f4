import { type ReactNode, type RefObject, use, useImperativeHandle } from 'react'
import { Pressable, StyleSheet, type TextInputInstance } from 'react-native'
import { FieldParts } from '#/components/form/fieldParts'

type FocusAreaProps = {
  input: RefObject<TextInputInstance | null>
  role?: 'search'
  children: ReactNode
}

/** A press anywhere on a field starts typing. Keyboards and screen readers go to the input itself. */
export function FocusArea({ input, role, children }: FocusAreaProps) {
  // For the form, which gives the focus to the first wrong field.
  useImperativeHandle(use(FieldParts)?.input, () => input.current as TextInputInstance)
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      accessibilityRole={role}
      onPress={() => input.current?.focus()}
      style={styles.area}
    >
      {children}
    </Pressable>
  )
}

// Beside another field, an input would otherwise be as wide as it likes.
const styles = StyleSheet.create({ area: { width: '100%' } })
