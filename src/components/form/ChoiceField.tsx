import type { ReactNode } from 'react'
import { ErrorMessage } from '#/components/form/ErrorMessage'
import { Label, type LabelProps } from '#/components/form/Label'
import { InputWrapper } from '#/components/form/parts'

export type ChoiceFieldProps = LabelProps & {
  accessibilityLabel?: string
  /** Whether a read-only field looks like one. */
  displayReadOnly?: boolean
  /** Repeats the error under the field. */
  displayInputError?: boolean
}

type FrameProps = Omit<ChoiceFieldProps, 'accessibilityLabel'> & {
  /** The `id` of the label. */
  id?: string
  children: ReactNode
}

/** The row of a field that opens something to choose from: its label, its face, and what is wrong. */
export function ChoiceField({
  displayReadOnly,
  displayInputError,
  children,
  ...label
}: FrameProps) {
  return (
    <InputWrapper readOnly={displayReadOnly}>
      <Label {...label} />
      {children}
      {displayInputError ? <ErrorMessage label={label.label ?? ''} error={label.error} /> : null}
    </InputWrapper>
  )
}
