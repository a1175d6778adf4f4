import { type DimensionValue, StyleSheet, View } from 'react-native'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import type { FieldAdapterProps } from '#/components/form/fields'
import { Slider, type SliderProps } from '#/components/form/Slider'
import { DarkPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'

type Pair = readonly [low: number, high: number]

type VNMultiSliderProps = Omit<SliderProps, 'values' | 'thumbLabels' | 'onValuesChange'> & {
  label?: string
  values: Pair
  /** Called for every step that a thumb moves. */
  onValuesChange?: (values: Pair) => void
}

/** A track with a thumb for the lower and one for the upper end of a range. */
export function VNMultiSlider({ label = '', onValuesChange, ...rest }: VNMultiSliderProps) {
  return (
    <Slider
      {...rest}
      thumbLabels={[`${label}, minimum`, `${label}, maximum`]}
      onValuesChange={([low = 0, high = low]) => onValuesChange?.([low, high])}
    />
  )
}

const MultiSliderWrapper = styled(View, ({ background }) => ({
  flexDirection: 'row',
  alignItems: 'flex-end',
  paddingTop: Spacing.s,
  borderBottomWidth: 1,
  borderBottomColor: background.accent,
}))

/** The value of an end, beside its end of the track. */
const EndLabel = styled(Text, {
  width: Spacing.xxl,
  lineHeight: 40,
  textAlign: 'center',
})

const MultiSliderLabel = styled(Text, { textAlign: 'center', textTransform: 'uppercase' })

type RenderMultiSliderProps = FieldAdapterProps<Pair> &
  Omit<VNMultiSliderProps, 'values' | 'onValuesChange' | 'minimumValue' | 'maximumValue'> & {
    min: number
    max: number
    /** The range while the field holds none. */
    defaultValue?: Pair
    /** As wide as its place, unless it is given. */
    sliderLength?: DimensionValue
  }

/** The range of a form, as a pair of numbers, which follows the thumbs. */
export function RenderMultiSlider({
  input,
  meta: _,
  label,
  min,
  max,
  defaultValue = [min, max],
  sliderLength,
  ...rest
}: RenderMultiSliderProps) {
  const values = input.value || defaultValue
  return (
    <MultiSliderWrapper>
      <EndLabel>{values[0]}</EndLabel>
      <View style={sliderLength === undefined ? styles.fill : { width: sliderLength }}>
        {label ? <MultiSliderLabel scale="s">{label}</MultiSliderLabel> : null}
        <VNMultiSlider
          color={DarkPalette.text.action}
          {...rest}
          label={label}
          minimumValue={min}
          maximumValue={max}
          values={values}
          onValuesChange={input.onChange}
        />
      </View>
      <EndLabel>{values[1]}</EndLabel>
    </MultiSliderWrapper>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
