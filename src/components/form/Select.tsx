import { useId } from 'react'
import { Choice, type ChoiceProps } from '#/components/form/Choice'
import { ErrorMessage } from '#/components/form/ErrorMessage'
import type { FieldAdapterProps } from '#/components/form/fields'
import { usePickerLook } from '#/components/form/inputStyles'
import { describedBy, Label, type LabelProps } from '#/components/form/Label'
import { InputWrapper } from '#/components/form/parts'
import { type Option, OptionPicker } from '#/platform/OptionPicker'

export type SelectProps<Value> = Omit<LabelProps, 'id'> &
  Omit<ChoiceProps, 'text'> & {
    value: Value | '' | null | undefined
    items: readonly Option<Value>[]
    /** Null when the choice is taken back. */
    onValueChange: (value: Value | null) => void
    accessibilityLabel?: string
    /** Whether a read-only field looks like one. */
    displayReadOnly?: boolean
    /** Repeats the error under the field. */
    displayInputError?: boolean
  }

/** A field whose press opens a short list of options. */
export function Select<Value>({
  label = '',
  error,
  tooltipText,
  tooltipPlacement,
  readOnly,
  displayReadOnly = true,
  value,
  items,
  onValueChange,
  accessibilityLabel = label,
  displayInputError,
  multiline = true,
  ...face
}: SelectProps<Value>) {
  const id = useId()
  const look = usePickerLook()
  return (
    <InputWrapper readOnly={readOnly && displayReadOnly}>
      <Label
        id={id}
        label={label}
        error={error}
        tooltipText={tooltipText}
        tooltipPlacement={tooltipPlacement}
      />
      <OptionPicker<Value | ''>
        accessibilityLabel={accessibilityLabel}
        title={`${label} Option Picker`}
        description={describedBy(id, label, error, accessibilityLabel)}
        options={items}
        value={value}
        disabled={readOnly}
        onChange={(picked) => onValueChange(picked as Value | null)}
        look={look}
      >
        <Choice
          {...face}
          multiline={multiline}
          text={items.find((item) => item.value === value)?.label}
        />
      </OptionPicker>
      {displayInputError ? <ErrorMessage label={label} error={error} /> : null}
    </InputWrapper>
  )
}

type SelectRenderProps<Value> = FieldAdapterProps<Value> &
  Omit<SelectProps<Value>, 'value' | 'error' | 'onValueChange'> & {
    /** Shown as the choice while the form holds none. Only a pick stores it. */
    defaultValue?: Value
  }

/** The field of a form that takes one of a few options. */
export function SelectRender<Value>({
  input,
  meta,
  defaultValue,
  ...rest
}: SelectRenderProps<Value>) {
  const stored = input.value === '' ? null : input.value
  return (
    <Select<Value>
      {...rest}
      value={stored ?? defaultValue}
      error={meta.touched ? meta.error : undefined}
      onValueChange={(picked) => {
        if (picked === stored) return
        input.onChange(picked)
        input.onBlur()
      }}
    />
  )
}
