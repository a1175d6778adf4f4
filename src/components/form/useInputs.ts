import { useRef } from 'react'
import { useForm } from 'react-final-form'
import type { TextInputInstance } from 'react-native'

/**
 * Leads through the text inputs of the form around this component, given by name from top to bottom:
 * the keyboard's return key goes on to the next, and from the last one sends the form. Where `send`
 * finds something wrong, it puts the user into the first input that needs another look.
 */
export function useInputs<Name extends string>(names: readonly Name[], submit: () => void) {
  const form = useForm()
  const inputs = useRef(new Map<Name, TextInputInstance | null>())

  function send() {
    submit()
    const { errors = {} } = form.getState()
    const wrong = names.find((name) => errors[name])
    if (wrong) inputs.current.get(wrong)?.focus()
  }

  /** What the input of this name takes besides its own props. */
  function input(name: Name) {
    const next = names[names.indexOf(name) + 1]
    return {
      ref: (instance: TextInputInstance | null) => {
        inputs.current.set(name, instance)
      },
      returnKeyType: next ? 'next' : 'go',
      submitBehavior: next ? 'submit' : 'blurAndSubmit',
      onSubmitEditing: () => (next ? inputs.current.get(next)?.focus() : send()),
    } as const
  }

  return { input, send }
}
