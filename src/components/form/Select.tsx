import { useId } from 'react'
import { Choice, type ChoiceProps } from '#/components/form/Choice'
import { ChoiceField, type ChoiceFieldProps } from '#/components/form/ChoiceField'
import type { FieldAdapterProps } from '#/components/form/fields'
import { usePickerLook } from '#/components/form/inputStyles'
import { describedBy } from '#/components/form/Label'
import { type Option, OptionPicker } from '#/platform/OptionPicker'

type SelectProps<Value> = ChoiceFieldProps &
  Omit<ChoiceProps, 'text'> & {
    value: Value | '' | null | undefined
    items: readonly Option<Value>[]
    /** Null when the choice is taken back. */
    onValueChange: (value: Value | null) => void
  }

/** A field whose press opens a short list of options. */
export function Select<Value>({
  label = '',
  error,
  readOnly,
  displayReadOnly = true,
  value,
  items,
  onValueChange,
  accessibilityLabel = label,
  placeholder,
  placeholderTextColor,
  multiline = true,
  ...field
}: SelectProps<Value>) {
  const id = useId()
  const look = usePickerLook()
  return (
    <ChoiceField
      {...field}
      id={id}
      label={label}
      error={error}
      displayReadOnly={readOnly && displayReadOnly}
    >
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
          text={items.find((item) => item.value === value)?.label}
          placeholder={placeholder}
          placeholderTextColor={placeholderTextColor}
          multiline={multiline}
        />
      </OptionPicker>
    </ChoiceField>
  )
}

type SelectRenderProps<Value> = FieldAdapterProps<Value> &
  Omit<SelectProps<Value>, 'value' | 'error' | 'onValueChange'> & {
    /** Shown as the choice while the form holds none. Only a pick stores it. */
    defaultValue?: Value
    /** Runs once the form holds the new choice. */
    onChange?: (value: Value | null) => void
  }

/** The field of a form that takes one of a few options. */
export function SelectRender<Value>({
  input,
  meta,
  defaultValue,
  onChange,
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
        onChange?.(picked)
      }}
    />
  )
}
