import { use } from 'react'
import { FormFields } from '#/components/form/fieldParts'

/**
 * Leads through the text inputs of the form around this component, given by name from top to bottom:
 * the keyboard's return key goes on to the next, and from the last one sends the form. The result
 * gives the props for this of the input with a name.
 */
export function useInputs<Name extends string>(names: readonly Name[], submit: () => void) {
  const fields = use(FormFields)
  return (name: Name) => {
    const next = names[names.indexOf(name) + 1]
    return {
      returnKeyType: next ? 'next' : 'go',
      submitBehavior: next ? 'submit' : 'blurAndSubmit',
      onSubmitEditing: () => (next ? fields.get(next)?.() : submit()),
    } as const
  }
}
