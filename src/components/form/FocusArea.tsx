import type { ReactNode, RefObject } from 'react'
import { Pressable, type TextInputInstance } from 'react-native'

type FocusAreaProps = {
  input: RefObject<TextInputInstance | null>
  role?: 'search'
  children: ReactNode
}

/** A press anywhere on a field starts typing. Keyboards and screen readers go to the input itself. */
export function FocusArea({ input, role, children }: FocusAreaProps) {
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      accessibilityRole={role}
      onPress={() => input.current?.focus()}
    >
      {children}
    </Pressable>
  )
}
