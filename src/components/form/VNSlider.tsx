import { cloneElement, type ReactElement, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '#/components/base/Text'
import { ErrorMessage } from '#/components/form/ErrorMessage'
import type { FieldAdapterProps } from '#/components/form/fields'
import { Label, type LabelProps } from '#/components/form/Label'
import { InputWrapper } from '#/components/form/parts'
import { Slider, type SliderProps } from '#/components/form/Slider'
import type { IconProps } from '#/design/icons/icon'
import { Spacing } from '#/design/tokens'

type Icon = ReactElement<IconProps>

type VNSliderProps = Omit<LabelProps, 'readOnly'> &
  Pick<SliderProps, 'disabled' | 'minimumValue' | 'maximumValue' | 'step'> & {
    value?: number
    /** Called with the new value when the thumb is released. */
    onSlidingComplete?: (value: number) => void
    /** Formats the value that is shown beside the label. */
    valueLabel?: (value: number) => string
    /** Shown before and after the track. */
    leftIcon?: Icon
    rightIcon?: Icon
  }

/** A distance that is chosen on a track. */
export function VNSlider({
  label = '',
  error,
  tooltipText,
  tooltipPlacement,
  valueLabel = String,
  leftIcon,
  rightIcon,
  disabled = false,
  minimumValue,
  value = minimumValue ?? 0,
  onSlidingComplete,
  ...scale
}: VNSliderProps) {
  const [dragged, setDragged] = useState<number>()
  const shown = dragged ?? value
  const faded = (icon: Icon | undefined) =>
    icon && disabled ? cloneElement(icon, { tone: 'nonessential' }) : icon
  return (
    <InputWrapper>
      <View style={styles.line}>
        <Label
          label={label}
          tooltipText={tooltipText}
          tooltipPlacement={tooltipPlacement}
          readOnly={disabled}
        />
        <Text
          scale="s"
          tone={disabled ? 'nonessential' : 'subtle'}
          accessibilityLabel={`Within ${shown} miles`}
          style={styles.value}
        >
          {valueLabel(shown)}
        </Text>
      </View>
      <View style={styles.line}>
        {faded(leftIcon)}
        <View style={styles.slider}>
          <Slider
            {...scale}
            minimumValue={minimumValue}
            disabled={disabled}
            values={[value]}
            thumbLabels={[label]}
            describeValue={valueLabel}
            onValuesChange={([next]) => setDragged(next)}
            onSlidingComplete={([next]) => {
              setDragged(undefined)
              if (next !== undefined) onSlidingComplete?.(next)
            }}
          />
        </View>
        {faded(rightIcon)}
      </View>
      <ErrorMessage label={label} error={error} />
    </InputWrapper>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s },
  value: { marginLeft: 'auto' },
  slider: { flex: 1 },
})

/** The slider of a form: the field changes when the thumb is released. */
export function RenderVNSlider({
  input,
  meta,
  ...rest
}: FieldAdapterProps<number> & Omit<VNSliderProps, 'value' | 'error' | 'onSlidingComplete'>) {
  return (
    <VNSlider
      {...rest}
      value={input.value === '' ? undefined : input.value}
      error={meta.touched ? meta.error : undefined}
      onSlidingComplete={input.onChange}
    />
  )
}
