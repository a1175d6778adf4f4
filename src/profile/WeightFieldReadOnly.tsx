import { useId } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '#/components/base/Text'
import { ErrorMessage } from '#/components/form/ErrorMessage'
import type { FieldError } from '#/components/form/errors'
import type { FieldAdapterProps } from '#/components/form/fields'
import { Label, type LabelProps } from '#/components/form/Label'
import { InputWrapper } from '#/components/form/parts'
import { ListItem } from '#/components/lists/ListItem'
import { AngleRight } from '#/design/icons/AngleRight'
import { IconSizes, Spacing } from '#/design/tokens'

type WeightFieldProps = Pick<LabelProps, 'label' | 'tooltipText' | 'tooltipPlacement'> & {
  /** A number, or its text. */
  value?: number | string | null
  minValue?: number
  maxValue?: number
  /** The unit. */
  valueLabel?: string
  /** Stands where there is no weight to show. */
  placeholder?: string
  /** What a press does. */
  accessibilityLabel?: string
  error?: FieldError
  /** Repeats the error under the row. */
  displayInputError?: boolean
  onPress?: () => void
}

/** A weight that is kept elsewhere: a press leads there. */
export function WeightFieldReadOnly({
  label = '',
  value,
  minValue = 1,
  maxValue = 999,
  valueLabel = '',
  placeholder,
  tooltipText,
  tooltipPlacement,
  accessibilityLabel = '',
  error,
  displayInputError,
  onPress,
}: WeightFieldProps) {
  const id = useId()
  const weight = Number(value || Number.NaN)
  const text = weight >= minValue && weight <= maxValue ? `${value} ${valueLabel} ` : ''
  return (
    <InputWrapper>
      <Label
        id={id}
        label={label}
        error={error}
        tooltipText={tooltipText}
        tooltipPlacement={tooltipPlacement}
      />
      <ListItem
        actionIcon={<AngleRight size={IconSizes.s} />}
        noActionMargin
        noContentIndent
        accessibilityLabel={`${text}, ${accessibilityLabel}`}
        onPress={onPress}
        style={styles.row}
      >
        <Text scale="m" numberOfLines={1} ellipsizeMode="tail">
          {text || placeholder}
        </Text>
      </ListItem>
      {displayInputError ? <ErrorMessage label={label} error={error} /> : null}
    </InputWrapper>
  )
}

const styles = StyleSheet.create({ row: { minHeight: Spacing.s } })

type RenderProps = FieldAdapterProps<number | string> &
  Omit<WeightFieldProps, 'value' | 'error'> & {
    /** Shown where the form has no weight. */
    defaultValue?: WeightFieldProps['value']
  }

export function WeightFieldReadOnlyRender({ input, meta, defaultValue, ...rest }: RenderProps) {
  return (
    <WeightFieldReadOnly
      {...rest}
      value={input.value || defaultValue}
      error={meta.touched ? meta.error : undefined}
    />
  )
}
