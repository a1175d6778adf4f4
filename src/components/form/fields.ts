import type { FieldError } from '#/components/form/errors'

type FieldInput<Value> = {
  /** The field's place in the form's values, such as `documents[0].title`. */
  readonly name: string
  /** The value as shown; an absent one is the empty text. */
  readonly value: Value | ''
  readonly onChange: (value: Value | '' | null | undefined) => void
  /** Leaving the field marks it touched. */
  readonly onBlur: () => void
  readonly onFocus: () => void
}

export type FieldMeta = {
  readonly touched?: boolean
  readonly dirty?: boolean
  readonly submitFailed?: boolean
  readonly error?: FieldError
}

/** What a form gives the component that draws one of its fields. */
export type FieldAdapterProps<Value = string> = {
  readonly input: FieldInput<Value>
  readonly meta: FieldMeta
}

/** The field as a text input takes it. */
export const textBinding = ({ value, onChange, onBlur, onFocus }: FieldInput<string>) => ({
  value,
  onChangeText: onChange,
  onBlur,
  onFocus,
})

type Handler = (...given: unknown[]) => void

/**
 * What the form binds, with the caller's own props over it. Handlers that both have run one after
 * the other: the caller's finds its change already stored.
 */
export function useCombinedFieldProps<Input extends object, Props extends object>(
  input: Input,
  props: Props,
): Omit<Input, keyof Props> & Props {
  const combined = new Map<string, unknown>(Object.entries(input))
  for (const [name, own] of Object.entries(props)) {
    const bound = combined.get(name)
    const both = typeof bound === 'function' && typeof own === 'function'
    combined.set(name, both ? inTurn(bound as Handler, own) : own)
  }
  return Object.fromEntries(combined) as Omit<Input, keyof Props> & Props
}

const inTurn =
  (first: Handler, second: Handler): Handler =>
  (...given) => {
    first(...given)
    second(...given)
  }
