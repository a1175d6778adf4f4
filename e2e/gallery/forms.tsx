/*
 * Supplies the gallery's examples of text fields, passwords, phone numbers, search boxes and one
 * whole form. The whole form runs from Form through ApplicationFields to the single fields, and
 * what is submitted comes back into state and is printed under them. The other examples put fields
 * into a Sample with starting values, typed values or the refused flag, so that a state such as an
 * error can be seen without any input. Passwords are checked against one constant that several
 * examples share.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { Button } from '#/components/base/Button'
import { Text } from '#/components/base/Text'
import { RenderCheckbox } from '#/components/form/Checkbox'
import { RenderDatePicker } from '#/components/form/DatePicker'
import { DigitsInputBox } from '#/components/form/DigitsInputBox'
import { VALIDATION_TYPES } from '#/components/form/errors'
import { Field, fieldOf } from '#/components/form/Field'
import { FilteredPicker } from '#/components/form/FilteredPicker'
import { Form } from '#/components/form/Form'
import { FormFailure } from '#/components/form/FormFailure'
import { Label } from '#/components/form/Label'
import { PasswordInputBox } from '#/components/form/PasswordInputBox'
import { PhoneNumberInput } from '#/components/form/PhoneNumberInput'
import { RenderInputBox } from '#/components/form/RenderInputBox'
import { RenderSearchBox, SearchBox } from '#/components/form/SearchBox'
import { SelectRender } from '#/components/form/Select'
import { ToggleRender } from '#/components/form/Toggle'
import { useInputs } from '#/components/form/useInputs'
import {
  createAccountPassword,
  email,
  matches,
  minLength,
  notMatches,
  required,
  requiredTrue,
} from '#/components/form/validators'
import { codes, degrees } from './choices.tsx'
import type { Examples } from './examples.ts'
import { Column } from './layout.tsx'
import { Sample } from './Sample.tsx'

/**
 * The pattern for the code field in the last phone example: twelve places, with dashes at 4 and 8.
 * It lives outside the component, so each render passes the same object.
 */
const CODE = { length: 12, dashes: [4, 8] }

/**
 * The shape of the values of the whole form. fieldOf and Form take it as their type argument, so
 * renaming a member here must be followed in the name props below.
 */
interface Application {
  name: string
  /**
   * Filled by PhoneNumberInput, which stands in the form directly and not through
   * ApplicationField, so its name is not tied to this type by that route.
   */
  phone: string
  /**
   * Holds the value of an option from degrees, which is the same text as its label.
   */
  degree: string
  /**
   * Holds a code such as "7B107" and not the longer label. The field has no validator, so the form
   * can be sent without it.
   */
  specialty: string
  /**
   * A string like the other texts, not a Date, so it goes through JSON.stringify unchanged.
   */
  start: string
  relocate: boolean
  agreed: boolean
}
/**
 * Made once at module level, so its identity stays the same between renders. A component type that
 * changed with each render would make React mount the fields anew and lose the focus.
 */
const ApplicationField = fieldOf<Application>()

/**
 * The password examples depend on this one value: "old" starts with it, "wrong" must match it, and
 * "same" must differ from it while holding exactly it. Changing it here keeps the three in step.
 */
const OLD_PASSWORD = 'Passw0rd!'

/**
 * The text below the fields has an order of precedence: sent values first, then "Incomplete" if
 * the form is invalid, else "Ready". Once something has been sent, the text keeps showing it even
 * if the form becomes invalid afterwards, until the next submission replaces it. The polite live
 * region lets a screen reader announce the change.
 */
function WholeForm() {
  // Partial because fields without a validator may be left empty and then be absent from the
  // submitted values. Undefined until the first submission, which the text relies on.
  const [sent, setSent] = useState<Partial<Application>>()
  return (
    <Form<Application> onSubmit={setSent}>
      {({ handleSubmit, invalid }) => (
        <>
          <ApplicationFields submit={handleSubmit} />
          <Text accessibilityLiveRegion="polite" style={{ padding: 16 }}>
            {sent ? `Sent: ${JSON.stringify(sent)}` : invalid ? 'Incomplete' : 'Ready'}
          </Text>
        </>
      )}
    </Form>
  )
}

/**
 * A component of its own because it calls a hook, which does not belong in the render function
 * that Form takes as its child. The submit function arrives as a prop and serves both the Send
 * button and useInputs.
 */
function ApplicationFields({ submit }: { submit: () => void }) {
  // Lists the text inputs in the order in which they stand on the page and gets back a function
  // that yields the props for one of them by name. The names must agree with those passed to input
  // below; a new text input needs both.
  const input = useInputs(['name', 'phone'], submit)
  return (
    <>
      <ApplicationField
        component={RenderInputBox}
        name="name"
        label="Name"
        accessibilityLabel="Name"
        autoComplete="name"
        validate={required}
        {...input('name')}
      />
      <PhoneNumberInput
        name="phone"
        label="Phone Number"
        accessibilityLabel="Phone"
        {...input('phone')}
      />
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
        <Button onPress={submit}>Send</Button>
      </Column>
    </>
  )
}

/**
 * Several samples sit just beyond a limit. In the long texts "full" has 21 characters against a
 * maximum of 20, while "bio" has 14 of 200, counting its line break. The ID number has 5 digits
 * where minLength asks for 10, and "short" is a phone number of 3 digits beside a filled one of
 * 10. The new passwords choose their validator by value: the old password goes to notMatches,
 * anything else to createAccountPassword. Every error is drawn from VALIDATION_TYPES itself, so a
 * new type appears without a change here.
 */
export const forms: Examples = {
  'A whole form': WholeForm,
  'Text fields': () => (
    <Sample values={{ last: 'Okafor', mail: 'ann@example.org' }}>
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
        name="site"
        label="Web Site"
        innerLabel="https://"
        placeholder="example.org"
        noUnderline
      />
    </Sample>
  ),
  'Long texts': () => (
    <Sample values={{ bio: 'I run.\nI read.', full: 'x'.repeat(21) }}>
      {['empty', 'bio', 'full'].map((name) => (
        <Field
          key={name}
          component={RenderInputBox}
          name={name}
          label="Bio"
          multiline
          numberOfLines={2}
          showCharacterCount
          maxCharacterCount={name === 'bio' ? 200 : 20}
        />
      ))}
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
  'Every error': () => (
    <Column>
      {Object.values(VALIDATION_TYPES).map((type) => (
        <Label key={type} label="Name" error={{ type, value: 8, endDateFieldName: 'End Date' }} />
      ))}
    </Column>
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
  // "old" comes in through values and "wrong" through typed, so the second is handled as input and
  // not as a starting value. It holds "secret", which differs from the old password, so the
  // matches validator has something to report.
  Password: () => (
    <Sample values={{ old: OLD_PASSWORD }} typed={{ wrong: 'secret' }}>
      <Field component={RenderInputBox} name="old" label="Password" secure toggleVisibility />
      <Field
        component={RenderInputBox}
        name="wrong"
        label="Password Confirmation"
        secure
        validate={matches(OLD_PASSWORD)}
      />
    </Sample>
  ),
  'New password': () => (
    <Sample typed={{ weak: 'Abc1', strong: 'N3w-Passw0rd', same: OLD_PASSWORD }}>
      {['none', 'weak', 'strong', 'same'].map((name) => (
        <Field
          key={name}
          component={PasswordInputBox}
          name={name}
          label="New Password"
          formName="CHANGE_PASSWORD"
          complexity
          validate={(value: string) =>
            value === OLD_PASSWORD ? notMatches(OLD_PASSWORD)(value) : createAccountPassword(value)
          }
        />
      ))}
    </Sample>
  ),
  'Phone number and code': () => (
    <Sample values={{ filled: '5551234567', short: '555' }} refused>
      <PhoneNumberInput name="phone" label="Phone Number" />
      <PhoneNumberInput name="filled" label="Phone Number, filled" />
      <PhoneNumberInput name="short" label="Phone Number" />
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
}
