/*
 * Supplies the gallery's examples of widgets for choosing: selects, filtered and date pickers,
 * checkboxes, toggles and switches. Widgets bound to a form are passed to Field as its component
 * inside a Sample, which receives the starting values; a field finds its value by name. The plain
 * checkboxes and switches stand outside a form and get their state as fixed props. The option
 * lists degrees and codes are exported, and the whole form on the forms page uses them too.
 */
import { View } from 'react-native'
import { Checkbox, RenderCheckbox } from '#/components/form/Checkbox'
import { groupLabel } from '#/components/form/checkboxParts'
import { RenderDatePicker } from '#/components/form/DatePicker'
import { Field } from '#/components/form/Field'
import { FilteredPicker } from '#/components/form/FilteredPicker'
import { Label } from '#/components/form/Label'
import { PlainCheckbox } from '#/components/form/PlainCheckbox'
import { SelectRender } from '#/components/form/Select'
import { ToggleRender } from '#/components/form/Toggle'
import { VNSwitch } from '#/components/form/VNSwitch'
import { minAge16, required, requiredTrue } from '#/components/form/validators'
import type { Examples } from './examples.ts'
import { Column, Row } from './layout.tsx'
import { Sample } from './Sample.tsx'

/**
 * Label and value are the same text, so a starting value such as "Associate" matches an option by
 * its visible name. Renaming a degree here means changing the values given to the samples below as
 * well.
 */
export const degrees = ['Associate', "Bachelor's", "Master's"].map((name) => ({
  label: name,
  value: name,
}))
/**
 * Builds 400 options, a list long enough to make searching worthwhile. The result is the same on
 * each load, since everything is derived from the index and nothing is random.
 */
export const codes = Array.from({ length: 400 }, (_, index) => {
  // Index 7 gives 7 % 9 = 7, the letter at 7 % 6 = 1, which is B, and 100 + 7, so "7B107"; the
  // last index, 399, gives "3D499". The digit and the letter repeat, but the closing number runs
  // from 100 to 499 without repeats, and that is what keeps the codes distinct.
  const code = `${index % 9}${'ABCDEF'[index % 6]}${100 + index}`
  // The code serves as value and key, so both rely on its being unique. The label starts with the
  // code and ends with the index, as in "7B107 Specialty 7".
  return { label: `${code} Specialty ${index}`, value: code, key: code }
})
/**
 * Used as the label and the value of one option and as the starting value of its field, so that
 * the long text appears as the selected one.
 */
const LONG = 'Science, Technology, Engineering, Math and everything that goes with them'

/**
 * Some samples use one name for several fields on purpose: "chosen" and "start" show the same
 * value once editable and once read-only. The limit of the birth date has no zone and is read as
 * local time, while the start ends in Z and is UTC, so the hour shown for it can depend on the
 * zone of the machine. In the wrong choices the birth is the present moment, taken when the
 * example renders, so it stays too recent for a minimum age however old the test gets.
 */
export const choices: Examples = {
  // The names "none", "faint" and "usual" have no entry in values, so the first two fall back to
  // their placeholders, while "usual" brings a defaultValue on the field itself. That lets a value
  // from the form and a default from the field be compared.
  Select: () => (
    <Sample values={{ degree: 'Associate', specialty: LONG, fixed: "Master's" }}>
      <Field
        component={SelectRender}
        name="none"
        label="Gender"
        items={degrees}
        placeholder="Select one"
      />
      <Field
        component={SelectRender}
        name="faint"
        label="Region"
        items={degrees}
        placeholder="Not yet"
        placeholderTextColor="subtle"
        tooltipText="Where you would like to serve."
      />
      <Field component={SelectRender} name="degree" label="Degree Received" items={degrees} />
      <Field
        component={SelectRender}
        name="usual"
        label="Degree, usual"
        items={degrees}
        defaultValue="Associate"
      />
      <Field
        component={SelectRender}
        name="specialty"
        label="Specialty"
        items={[{ label: LONG, value: LONG }]}
      />
      <Field component={SelectRender} name="fixed" label="Degree, fixed" items={degrees} readOnly />
    </Sample>
  ),
  'Filtered picker': () => (
    <Sample values={{ chosen: codes[7]?.value }}>
      <Field
        component={FilteredPicker}
        name="none"
        label="VDSC"
        items={codes}
        placeholder="Type to search codes"
      />
      <Field component={FilteredPicker} name="chosen" label="VDSC, chosen" items={codes} />
      <Field component={FilteredPicker} name="chosen" label="VDSC, fixed" items={codes} readOnly />
    </Sample>
  ),
  'Date picker': () => (
    <Sample values={{ start: '2024-05-01T17:00:00.000Z' }}>
      <Field
        component={RenderDatePicker}
        name="birth"
        label="Date of Birth"
        placeholder="Pick a day"
        maximumDate={new Date('2015-01-01T12:00')}
      />
      <Field component={RenderDatePicker} name="start" label="Start" mode="datetime" />
      <Field component={RenderDatePicker} name="start" label="Start, read-only" readOnly />
      <Field
        component={RenderDatePicker}
        name="start"
        label="Start, fixed"
        readOnly
        displayReadOnly
      />
    </Sample>
  ),
  'Choices, wrong': () => (
    <Sample refused typed={{ birth: new Date().toISOString() }}>
      <Field
        component={SelectRender}
        name="a"
        label="Degree"
        items={degrees}
        validate={required}
        displayInputError
      />
      <Field
        component={FilteredPicker}
        name="b"
        label="VDSC"
        items={codes}
        validate={required}
        displayInputError
      />
      <Field
        component={RenderDatePicker}
        name="birth"
        label="Date of Birth"
        validate={minAge16}
        displayInputError
      />
      <Field component={ToggleRender} name="d" label="Relocate" validate={requiredTrue} />
      <Field component={RenderCheckbox} name="e" label="I agree" validate={requiredTrue} wrapped />
    </Sample>
  ),
  // The boxes in the row have no visible label, so each carries an accessibilityLabel to be found
  // and read out by. The last box gets its error directly as a prop, as no form is there to
  // validate it.
  PlainCheckbox: () => (
    <Column>
      <Row>
        <PlainCheckbox accessibilityLabel="Empty" />
        <PlainCheckbox accessibilityLabel="Ticked" checked />
        <PlainCheckbox accessibilityLabel="Disabled" disabled />
        <PlainCheckbox accessibilityLabel="Disabled, ticked" disabled checked />
        <PlainCheckbox accessibilityLabel="Blue" boxTone="action" />
        <PlainCheckbox accessibilityLabel="Large" size={32} />
      </Row>
      <PlainCheckbox label="I know the risks" lowercase />
      <PlainCheckbox label="I know the risks" error={{ type: 'required' }} />
    </Column>
  ),
  // The states are fixed by props and no change handler is given, so nothing here stores a press.
  // Ticked and partly ticked are separate props, checked and partialChecked.
  Checkbox: () => (
    <Column>
      <Checkbox label="Socks" checked />
      <Checkbox label="Half of the list" partialChecked />
      <Checkbox label="Not yet" />
      <Checkbox label="Disabled" disabled checked />
      <Checkbox
        label="A long label in its own letters, which wraps onto a second line"
        lowercase
        large
      />
      <Checkbox label="Documents" title="Packing" />
    </Column>
  ),
  'Checkboxes of a form': () => (
    <Sample values={{ mail: true }}>
      <View style={{ paddingHorizontal: 16 }}>
        <View style={groupLabel}>
          <Label label="Tell me more by" />
        </View>
        <Field component={RenderCheckbox} name="mail" label="Mail" />
        <Field component={RenderCheckbox} name="text" label="Text message" />
      </View>
      <Field component={RenderCheckbox} name="row" label="In a row of its own" wrapped />
      <Field component={RenderCheckbox} name="last" label="Without a line" wrapped noUnderline />
    </Sample>
  ),
  // Two toggles bear the name "yes" and so share one form value, the second being read-only; "no"
  // has no starting value and shows the toggle while its value is unset.
  Toggle: () => (
    <Sample values={{ yes: true }}>
      <Field component={ToggleRender} name="no" label="Are you willing to relocate?" />
      <Field
        component={ToggleRender}
        name="yes"
        label="Is medical insurance important?"
        tooltipText="We ask to match careers."
      />
      <Field component={ToggleRender} name="yes" label="Read-only" readOnly />
    </Sample>
  ),
  // Each switch has a fixed value and no handler, so this page holds no state that could change
  // it.
  Switch: () => (
    <Row style={{ padding: 16 }}>
      <VNSwitch accessibilityLabel="On" value />
      <VNSwitch accessibilityLabel="Off" value={false} />
      <VNSwitch accessibilityLabel="Disabled" value disabled />
    </Row>
  ),
}
