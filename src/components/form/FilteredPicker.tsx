import { useId, useState } from 'react'
import { Pressable, View } from 'react-native'
import { Choice, type ChoiceProps } from '#/components/form/Choice'
import { ChoiceButton } from '#/components/form/ChoiceButton'
import { ChoiceField, type ChoiceFieldProps } from '#/components/form/ChoiceField'
import type { FieldAdapterProps } from '#/components/form/fields'
import { OptionSearch, type SearchableOption } from '#/components/form/OptionSearch'

type FilteredPickerModalProps<Value> = ChoiceFieldProps &
  Pick<ChoiceProps, 'placeholder' | 'placeholderTextColor' | 'multiline'> & {
    /** Shown in the box that filters the options; by default the placeholder. */
    searchPlaceholder?: string
    value: Value | '' | null | undefined
    items: readonly SearchableOption<Value>[]
    onChange: (value: Value) => void
  }

/** A field whose press opens a long list of options, with a box to filter them. */
function FilteredPickerModal<Value>({
  label = '',
  error,
  readOnly,
  displayReadOnly = true,
  value,
  items,
  onChange,
  placeholder,
  placeholderTextColor,
  searchPlaceholder = placeholder,
  multiline,
  accessibilityLabel = label,
  ...field
}: FilteredPickerModalProps<Value>) {
  const id = useId()
  const [visible, setVisible] = useState(false)
  const text = items.find((item) => item.value === value)?.label
  const open = () => setVisible(true)
  return (
    <View>
      {/* The whole row takes presses; keyboards and screen readers find the choice. */}
      <Pressable accessible={false} tabIndex={-1} disabled={readOnly} onPress={open}>
        <ChoiceField
          {...field}
          id={id}
          label={label}
          error={error}
          displayReadOnly={readOnly && displayReadOnly}
        >
          <ChoiceButton
            label={label}
            labelId={id}
            error={error}
            text={text}
            accessibilityLabel={accessibilityLabel}
            aria-expanded={visible}
            disabled={readOnly}
            onPress={open}
          >
            <Choice
              text={text}
              placeholder={placeholder}
              placeholderTextColor={placeholderTextColor}
              multiline={multiline}
            />
          </ChoiceButton>
        </ChoiceField>
      </Pressable>
      {visible ? (
        <OptionSearch
          label={label}
          items={items}
          current={value}
          placeholder={searchPlaceholder}
          onCancel={() => setVisible(false)}
          onChoose={(chosen) => {
            setVisible(false)
            onChange(chosen)
          }}
        />
      ) : null}
    </View>
  )
}

type FilteredPickerProps<Value> = FieldAdapterProps<Value> &
  Omit<FilteredPickerModalProps<Value>, 'value' | 'error' | 'onChange'> & {
    /** Shown as the choice while the form holds none. Only a pick stores it. */
    defaultValue?: Value
    /** Runs once the form holds the new choice. */
    onChange?: (value: Value) => void
  }

/** The field of a form that takes one of many options. */
export function FilteredPicker<Value>({
  input,
  meta,
  defaultValue,
  onChange,
  ...rest
}: FilteredPickerProps<Value>) {
  return (
    <FilteredPickerModal<Value>
      {...rest}
      value={input.value === '' ? (defaultValue ?? '') : input.value}
      error={meta.touched ? meta.error : undefined}
      onChange={(chosen) => {
        input.onChange(chosen)
        input.onBlur()
        onChange?.(chosen)
      }}
    />
  )
}
