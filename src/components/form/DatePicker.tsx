import { useId, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { ChoiceButton } from '#/components/form/ChoiceButton'
import { ChoiceField, type ChoiceFieldProps } from '#/components/form/ChoiceField'
import type { FieldAdapterProps } from '#/components/form/fields'
import { formatDate, getDate } from '#/core/dates/dates'
import { Accessibility, Spacing } from '#/design/tokens'
import { DateTimePicker, type DateTimePickerProps } from '#/platform/DateTimePicker'
import { keyboard } from '#/platform/keyboard'

const PATTERNS = { date: 'MMMM d, yyyy', datetime: 'MMMM d, yyyy HH:mm' }

type DatePickerProps = ChoiceFieldProps &
  Pick<DateTimePickerProps, 'mode' | 'minimumDate' | 'maximumDate' | 'locale' | 'is24Hour'> & {
    value?: Date
    /** Called with the date that the user confirmed. */
    onDateChange?: (date: Date) => void
    placeholder?: string
  }

/** The date of a field that can't be changed. */
const DateText = styled(Text, ({ text }) => ({
  paddingVertical: Spacing.xs,
  color: text.subtle,
}))

/** A field whose press opens a picker for a date, or for a date and time. */
export function DatePicker({
  label = '',
  error,
  tooltipText,
  tooltipPlacement,
  readOnly = false,
  displayReadOnly,
  displayInputError,
  mode = 'date',
  value,
  onDateChange,
  placeholder,
  accessibilityLabel = label,
  ...picker
}: DatePickerProps) {
  const id = useId()
  const [isVisible, setIsVisible] = useState(false)
  const text = value && formatDate(value, PATTERNS[mode])
  return (
    <ChoiceField
      id={id}
      label={label}
      error={error}
      tooltipText={tooltipText}
      tooltipPlacement={tooltipPlacement}
      readOnly={readOnly}
      displayReadOnly={readOnly && displayReadOnly}
      displayInputError={displayInputError && !readOnly}
    >
      {readOnly ? (
        <View role="group" accessibilityLabel={accessibilityLabel} style={styles.face}>
          {displayReadOnly ? <DateText>{text || placeholder}</DateText> : <Text>{text}</Text>}
        </View>
      ) : (
        <>
          <ChoiceButton
            label={label}
            labelId={id}
            error={error}
            text={text}
            accessibilityLabel={accessibilityLabel}
            aria-expanded={isVisible}
            onPress={() => {
              // It would cover the picker.
              keyboard.dismiss()
              setIsVisible(true)
            }}
            style={styles.face}
          >
            <Text tone={text ? 'default' : 'subtle'}>{text || placeholder}</Text>
          </ChoiceButton>
          <DateTimePicker
            {...picker}
            isVisible={isVisible}
            mode={mode}
            date={value}
            onConfirm={(date) => {
              setIsVisible(false)
              onDateChange?.(date)
            }}
            onCancel={() => setIsVisible(false)}
          />
        </>
      )}
    </ChoiceField>
  )
}

const styles = StyleSheet.create({
  face: {
    justifyContent: 'center',
    width: '100%',
    minHeight: Accessibility.minHeight,
    // For a date that takes two lines.
    paddingVertical: Spacing.xs,
  },
})

type RenderDatePickerProps = FieldAdapterProps<Date | string | number> &
  Omit<DatePickerProps, 'value' | 'error' | 'onDateChange'> & {
    /** Runs once the form holds the new date. */
    onChange?: (stored: string) => void
  }

/** A date without a time is stored as noon, the same day in all time zones of the country. */
export function storedDate(picked: Date, mode: DatePickerProps['mode'] = 'date'): string {
  const date = new Date(picked)
  if (mode === 'date') date.setHours(12, 0, 0, 0)
  return date.toISOString()
}

/** The date field of a form, which stores ISO texts. */
export function RenderDatePicker({ input, meta, onChange, ...rest }: RenderDatePickerProps) {
  const stored = input.value ? getDate(input.value) : undefined
  const readable = stored && !Number.isNaN(stored.getTime())
  return (
    <DatePicker
      {...rest}
      value={readable ? stored : undefined}
      error={meta.touched || meta.dirty ? meta.error : undefined}
      onDateChange={(picked) => {
        const date = storedDate(picked, rest.mode)
        input.onChange(date)
        onChange?.(date)
      }}
    />
  )
}
