/*
 * Shows the single and the double slider in states that a form can bring them into. Inside a
 * `Sample`, a `Field` is tied by its `name` to an entry of `values`; the sliders outside a form
 * get value, error and tooltip as props.
 */
import { View } from 'react-native'
import { Field } from '#/components/form/Field'
import { RenderMultiSlider } from '#/components/form/VNMultiSlider'
import { RenderVNSlider, VNSlider } from '#/components/form/VNSlider'
import { Home } from '#/design/icons/Home'
import { Road } from '#/design/icons/Road'
import { IconSizes } from '#/design/tokens'
import type { Examples } from './examples.ts'
import { Sample } from './Sample.tsx'

/**
 * Spread into three sliders. Props after the spread win, so `Disabled` replaces `Distance`. From
 * 50 to 1000 by 25 makes 38 steps.
 */
const miles = {
  label: 'Distance',
  minimumValue: 50,
  maximumValue: 1000,
  step: 25,
  valueLabel: (value: number) => `${value} Miles`,
  leftIcon: <Home size={IconSizes.m} />,
  rightIcon: <Road size={IconSizes.m} />,
}

export const sliders: Examples = {
  VNSlider: () => (
    <Sample values={{ radius: 200 }}>
      <Field component={RenderVNSlider} name="radius" {...miles} />
    </Sample>
  ),
  'VNSlider, other states': () => (
    <View>
      <VNSlider {...miles} label="Disabled" value={400} disabled />
      <VNSlider
        {...miles}
        label="Wrong"
        tooltipText="How far you go."
        error={{ type: 'required' }}
      />
    </View>
  ),
  // `weight` has no entry in `values`, which gives a range that nobody has set.
  VNMultiSlider: () => (
    <Sample values={{ age: [16, 39] }}>
      <Field component={RenderMultiSlider} name="age" label="Age (Years)" min={16} max={70} />
      <Field component={RenderMultiSlider} name="weight" label="Not set" min={100} max={300} />
    </Sample>
  ),
}
