/*
 * Shows a weight as a pressable row instead of an input, and adapts that row to a form field.
 * `WeightFieldReadOnlyRender` picks the value and the error out of the form's `input` and `meta`,
 * and the row prints the value only when it lies within the range.
 */
import { StyleSheet } from 'react-native'
import { Text } from '#/components/base/Text'
import { ChoiceField, type ChoiceFieldProps } from '#/components/form/ChoiceField'
import type { FieldAdapterProps } from '#/components/form/fields'
import { ListItem } from '#/components/lists/ListItem'
import { AngleRight } from '#/design/icons/AngleRight'
import { Accessibility, IconSizes } from '#/design/tokens'

type WeightFieldProps = Omit<ChoiceFieldProps, 'readOnly' | 'displayReadOnly'> & {
  /** A number, or its text. */
  value?: number | string | null
  minValue?: number
  maxValue?: number
  /** The unit. */
  valueLabel?: string
  /** Shown without a weight. */
  placeholder?: string
  onPress?: () => void
}

/** A read-only weight that opens the weight log. */
function WeightFieldReadOnly({
  value,
  minValue = 1,
  maxValue = 999,
  valueLabel = '',
  placeholder,
  accessibilityLabel = '',
  onPress,
  ...field
}: WeightFieldProps) {
  // `Number` would turn null and an empty text into 0. Here they become NaN, as 0 itself does, and
  // NaN fails both comparisons below whatever the limits are.
  const weight = Number(value || Number.NaN)
  // Both limits are included. With the unit "lbs", 180 gives "180 lbs ", while 1000 is above the
  // default maximum and gives an empty text, so the placeholder is drawn.
  const text = weight >= minValue && weight <= maxValue ? `${value} ${valueLabel} ` : ''
  return (
    <ChoiceField {...field}>
      <ListItem
        actionIcon={<AngleRight size={IconSizes.s} />}
        noActionMargin
        noContentIndent
        accessibilityLabel={`${text}, ${accessibilityLabel}`}
        onPress={onPress}
        style={styles.row}
      >
        <Text scale="m" numberOfLines={1} ellipsizeMode="tail" adjustsFontSizeToFit>
          {text || placeholder}
        </Text>
      </ListItem>
    </ChoiceField>
  )
}

const styles = StyleSheet.create({ row: { minHeight: Accessibility.minHeight } })

type RenderProps = FieldAdapterProps<number | string> &
  Omit<WeightFieldProps, 'value' | 'error'> & {
    /** Shown when the form has no weight. */
    defaultValue?: WeightFieldProps['value']
  }

/**
 * The handlers in `input` are not passed on, so the row can't change the form's value. An error
 * stays hidden until the form marks the field as touched.
 */
export function WeightFieldReadOnlyRender({ input, meta, defaultValue, ...rest }: RenderProps) {
  return (
    <WeightFieldReadOnly
      {...rest}
      value={input.value || defaultValue}
      error={meta.touched ? meta.error : undefined}
    />
  )
}
