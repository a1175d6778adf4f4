import { useRef } from 'react'
import type { TextInputInstance } from 'react-native'

/**
 * Lets the keyboard's return key lead from one input to the next, and from the last one to `submit`:
 * spread what the answered function gives for a name on that input.
 */
export function useReturnKey<Name extends string>(names: readonly Name[], submit: () => void) {
  const inputs = useRef(new Map<Name, TextInputInstance | null>())
  return (name: Name) => {
    const next = names[names.indexOf(name) + 1]
    return {
      ref: (input: TextInputInstance | null) => {
        inputs.current.set(name, input)
      },
      returnKeyType: next ? 'next' : 'go',
      submitBehavior: next ? 'submit' : 'blurAndSubmit',
      onSubmitEditing: () => (next ? inputs.current.get(next)?.focus() : submit()),
    } as const
  }
}
