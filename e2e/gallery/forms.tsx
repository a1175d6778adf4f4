import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { Button } from '#/components/base/Button'
import { Text } from '#/components/base/Text'
import { Checkbox, RenderCheckbox } from '#/components/form/Checkbox'
import { RenderDatePicker } from '#/components/form/DatePicker'
import { DigitsInputBox } from '#/components/form/DigitsInputBox'
import { Field, fieldOf } from '#/components/form/Field'
import { FilteredPicker } from '#/components/form/FilteredPicker'
import { Form } from '#/components/form/Form'
import { FormFailure } from '#/components/form/FormFailure'
import { PasswordInputBox } from '#/components/form/PasswordInputBox'
import { PhoneNumberInput } from '#/components/form/PhoneNumberInput'
import { PlainCheckbox } from '#/components/form/PlainCheckbox'
import { RenderInputBox } from '#/components/form/RenderInputBox'
import { RenderSearchBox, SearchBox } from '#/components/form/SearchBox'
import { SelectRender } from '#/components/form/Select'
import { ToggleRender } from '#/components/form/Toggle'
import { VNSwitch } from '#/components/form/VNSwitch'
import {
  createAccountPassword,
  email,
  minLength,
  notMatches,
  required,
  requiredTrue,
} from '#/components/form/validators'
import type { Examples } from './examples.ts'
import { Column, Row } from './layout.tsx'

type Values = Record<string, unknown>
type SampleProps = { values?: Values; refused?: boolean; children: React.ReactNode }

/** A form around fields. With `refused`, as it looks after it was sent with errors. */
function Sample({ values, refused = false, children }: SampleProps) {
  return (
    <Form<Values> initialValues={values} onSubmit={() => undefined}>
      {({ handleSubmit }) => (
        <>
          {children}
          {refused ? <Sent send={handleSubmit} /> : null}
        </>
      )}
    </Form>
  )
}

function Sent({ send }: { send: () => void }) {
  // A form checks its fields once all of them are there.
  useEffect(() => {
    const timer = setTimeout(send)
    return () => clearTimeout(timer)
  })
  return null
}

const degrees = ['Associate', "Bachelor's", "Master's"].map((name) => ({
  label: name,
  value: name,
}))
const codes = Array.from({ length: 400 }, (_, index) => {
  const code = `${index % 9}${'ABCDEF'[index % 6]}${100 + index}`
  return { label: `${code} Specialty ${index}`, value: code, key: code }
})
const CODE = { length: 12, dashes: [4, 8] }
const LONG = 'Science, Technology, Engineering, Math and everything that goes with them'

interface Application {
  name: string
  phone: string
  degree: string
  specialty: string
  start: string
  relocate: boolean
  agreed: boolean
}
const ApplicationField = fieldOf<Application>()

function WholeForm() {
  const [sent, setSent] = useState<Partial<Application>>()
  return (
    <Form<Application> onSubmit={setSent}>
      {({ handleSubmit, invalid }) => (
        <>
          <ApplicationField
            component={RenderInputBox}
            name="name"
            label="Name"
            accessibilityLabel="Name"
            autoComplete="name"
            validate={required}
          />
          <PhoneNumberInput name="phone" label="Phone Number" accessibilityLabel="Phone" />
          <ApplicationField
            component={SelectRender}
            name="degree"
            label="Degree"
            items={degrees}
            validate={required}
          />
          <ApplicationField
            component={FilteredPicker}
            name="specialty"
            label="Specialty"
            items={codes}
          />
          <ApplicationField component={RenderDatePicker} name="start" label="Start" />
          <ApplicationField component={ToggleRender} name="relocate" label="Relocate" />
          <ApplicationField
            component={RenderCheckbox}
            name="agreed"
            label="I agree"
            validate={requiredTrue}
            wrapped
          />
          <Column>
            <Button onPress={handleSubmit}>Send</Button>
            <Text accessibilityLiveRegion="polite">
              {sent ? `Sent: ${JSON.stringify(sent)}` : invalid ? 'Incomplete' : 'Ready'}
            </Text>
          </Column>
        </>
      )}
    </Form>
  )
}

export const forms: Examples = {
  'A whole form': WholeForm,
  'Text fields': () => (
    <Sample values={{ last: 'Okafor', mail: 'ann@example.org', bio: 'I run.\nI read.' }}>
      <Field
        component={RenderInputBox}
        name="first"
        label="First Name"
        placeholder="As on your ID"
      />
      <Field component={RenderInputBox} name="last" label="Last Name" readOnly />
      <Field
        component={RenderInputBox}
        name="mail"
        label="Commander Support Staff Email"
        keyboardType="email-address"
        tooltipText="The Commander's support staff email is a unit-level staff members email address."
      />
      <Field
        component={RenderInputBox}
        name="bio"
        label="Bio"
        multiline
        numberOfLines={5}
        showCharacterCount
        maxCharacterCount={20}
      />
    </Sample>
  ),
  'Text fields, wrong': () => (
    <Sample refused values={{ mail: 'ann@example' }}>
      <Field component={RenderInputBox} name="first" label="First Name" validate={required} />
      <Field
        component={RenderInputBox}
        name="mail"
        label="Email"
        validate={email}
        tooltipText="Your login."
      />
      <FormFailure>Invalid email/password</FormFailure>
    </Sample>
  ),
  'Fields side by side': () => (
    <Sample refused values={{ id: '12345' }}>
      <View style={{ flexDirection: 'row', alignItems: 'flex-end' }}>
        <View style={{ flex: 1 }}>
          <Field
            component={RenderInputBox}
            name="id"
            label="KMN ID Number"
            tooltipText="A number of 10 digits."
            validate={minLength(10)}
          />
        </View>
        <View style={{ flex: 1 }}>
          <Field component={SelectRender} name="degree" label="Degree" items={degrees} />
        </View>
      </View>
    </Sample>
  ),
  Passwords: () => (
    <Sample values={{ old: 'Passw0rd!' }}>
      <Field component={RenderInputBox} name="old" label="Password" secure toggleVisibility />
      <Field
        component={PasswordInputBox}
        name="new"
        label="New Password"
        formName="CHANGE_PASSWORD"
        complexity
        validate={(value: string, { old }: Values) =>
          value === old ? notMatches(old)(value) : createAccountPassword(value)
        }
      />
    </Sample>
  ),
  'Phone number and code': () => (
    <Sample values={{ filled: '5551234567' }}>
      <PhoneNumberInput name="phone" label="Phone Number" />
      <PhoneNumberInput name="filled" label="Phone Number, filled" />
      <Field component={DigitsInputBox} pattern={CODE} name="code" label="Code" />
    </Sample>
  ),
  'Search box': () => (
    <Column>
      <SearchBox placeholder="Flight Number" />
      <Sample values={{ search: 'parachute' }}>
        <Field component={RenderSearchBox} name="search" background="level1" />
      </Sample>
    </Column>
  ),
  Select: () => (
    <Sample values={{ degree: 'Associate', specialty: LONG, fixed: "Master's" }}>
      <Field
        component={SelectRender}
        name="none"
        label="Gender"
        items={degrees}
        placeholder="Select one"
      />
      <Field component={SelectRender} name="degree" label="Degree Received" items={degrees} />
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
    </Sample>
  ),
  'Date picker': () => (
    <Sample values={{ start: '2024-05-01T17:00:00.000Z' }}>
      <Field
        component={RenderDatePicker}
        name="birth"
        label="Date of Birth"
        placeholder="Pick a day"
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
  'Pickers, wrong': () => (
    <Sample refused>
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
        name="c"
        label="Start"
        validate={required}
        displayInputError
      />
      <Field component={ToggleRender} name="d" label="Relocate" validate={requiredTrue} />
      <Field component={RenderCheckbox} name="e" label="I agree" validate={requiredTrue} wrapped />
    </Sample>
  ),
  Checkboxes: () => (
    <Column>
      <Row>
        <PlainCheckbox accessibilityLabel="Empty" />
        <PlainCheckbox accessibilityLabel="Ticked" checked />
        <PlainCheckbox accessibilityLabel="Disabled" disabled />
      </Row>
      <Checkbox label="Socks" checked />
      <Checkbox label="Half of the list" partialChecked />
      <Checkbox
        label="A long label in its own letters, which wraps onto a second line"
        lowercase
        large
      />
      <Checkbox label="Documents" title="Packing" />
      <Sample>
        <Field component={RenderCheckbox} name="age" label="I am 13 years old or older" />
      </Sample>
    </Column>
  ),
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
  Switch: () => (
    <Row style={{ padding: 16 }}>
      <VNSwitch accessibilityLabel="On" value />
      <VNSwitch accessibilityLabel="Off" value={false} />
      <VNSwitch accessibilityLabel="Disabled" value disabled />
    </Row>
  ),
}
