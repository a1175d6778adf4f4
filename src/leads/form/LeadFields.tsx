import { useEffect } from 'react'
import { useForm } from 'react-final-form'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { Text } from '#/components/base/Text'
import { RenderDatePicker } from '#/components/form/DatePicker'
import { fieldOf } from '#/components/form/Field'
import { MAX_LENGTH } from '#/components/form/limits'
import { PhoneNumberInput } from '#/components/form/PhoneNumberInput'
import { RenderInputBox } from '#/components/form/RenderInputBox'
import { SelectRender } from '#/components/form/Select'
import { ToggleRender } from '#/components/form/Toggle'
import { NAME, OF_ANOTHER_PERSON, ZIP_CODE } from '#/components/form/textProps'
import {
  composeValidators,
  email,
  minAge16,
  optionalZipCode,
  required,
} from '#/components/form/validators'
import { refreshForm } from '#/core/forms/refreshForm'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { selectRecruitingType } from '#/home/questionnaire/slice'
import { TYPES_OF_COMPONENT, TYPES_OF_LEADS } from '#/leads/options'
import type { LeadFields as Fields } from '#/leads/requests'
import { useEventTypes } from '#/leads/useEventTypes'
import {
  isRecruiterSelector,
  loggedInRecruiterComponentSelector,
  loggedInRecruiterLeadTypeSelector,
  recruiterCodeSelector,
} from '#/profile/selectors'

export type LeadFormValues = Omit<Fields, 'dateOfBirth'> & { dateOfBirth?: string }

const Field = fieldOf<LeadFormValues>()

/** The initial values that come from the recruiter's own profile. */
export function useLeadDefaults(): LeadFormValues {
  const recruiterComponent = useSelector(loggedInRecruiterComponentSelector) ?? undefined
  const recruitAssignedToMe = Boolean(useSelector(recruiterCodeSelector))
  const ownLeadType = useSelector(loggedInRecruiterLeadTypeSelector)
  const recruitingType = useSelector(selectRecruitingType)
  const offered = TYPES_OF_LEADS.find(({ value }) => value === recruitingType)
  const leadType = ownLeadType || offered?.value
  return { recruiterComponent, recruitAssignedToMe, leadType }
}

/** The application that a recruiter fills in for a prospect. */
export function LeadFields() {
  const form = useForm<LeadFormValues>()
  const isRecruiter = useSelector(isRecruiterSelector)
  const eventTypes = useEventTypes()
  const { recruiterComponent, recruitAssignedToMe, leadType } = useLeadDefaults()
  // The profile can load after the form was opened: what has been typed by then stays.
  useEffect(() => {
    refreshForm(form, { recruiterComponent, recruitAssignedToMe, leadType })
  }, [form, recruiterComponent, recruitAssignedToMe, leadType])

  return (
    <>
      <View style={styles.message}>
        <Text accessibilityLabel="Form Message" style={styles.centered}>
          Fill out the following application for the recruit to submit to TALLUX-TF and add to your
          leads list.
        </Text>
      </View>
      <Field
        name="recruiterComponent"
        component={SelectRender<string>}
        label="Component"
        accessibilityLabel="Component Field"
        items={TYPES_OF_COMPONENT}
        validate={required}
      />
      {isRecruiter ? (
        <Field
          name="recruitAssignedToMe"
          component={ToggleRender}
          label="Assign Recruit to Me?"
          accessibilityLabel="Assign Recruit to Me? Field"
          readOnly={!recruitAssignedToMe}
        />
      ) : null}
      <Field
        name="secondarySource"
        component={SelectRender<string>}
        label="Event Type"
        accessibilityLabel="Event Type Field"
        items={eventTypes}
      />
      <Field
        name="leadType"
        component={SelectRender<string>}
        label="Lead Type"
        accessibilityLabel="Lead Type Field"
        items={TYPES_OF_LEADS}
      />
      <Field
        name="firstName"
        component={RenderInputBox}
        label="First Name"
        accessibilityLabel="First Name Field"
        {...NAME}
        {...OF_ANOTHER_PERSON}
      />
      <Field
        name="lastName"
        component={RenderInputBox}
        label="Last Name"
        accessibilityLabel="Last Name Field"
        {...NAME}
        {...OF_ANOTHER_PERSON}
      />
      <PhoneNumberInput
        name="phoneNumber"
        label="Phone Number"
        accessibilityLabel="Phone Number Field"
        validate={required}
        {...OF_ANOTHER_PERSON}
      />
      <Field
        name="email"
        component={RenderInputBox}
        label="Email"
        accessibilityLabel="Email Field"
        keyboardType="email-address"
        maxLength={MAX_LENGTH.STANDARD}
        {...OF_ANOTHER_PERSON}
        validate={email}
      />
      <Field
        name="zipCode"
        component={RenderInputBox}
        label="Zip Code"
        accessibilityLabel="Zip Code Field"
        keyboardType="numeric"
        {...ZIP_CODE}
        {...OF_ANOTHER_PERSON}
        validate={composeValidators(required, optionalZipCode)}
      />
      <Field
        name="dateOfBirth"
        component={RenderDatePicker}
        label="Date Of Birth"
        accessibilityLabel="Date Of Birth Field"
        validate={minAge16}
      />
      <Field
        name="notes"
        component={RenderInputBox}
        label="Notes"
        accessibilityLabel="Notes Field"
        multiline
        numberOfLines={3}
        maxLength={MAX_LENGTH.LONG}
      />
    </>
  )
}

const styles = StyleSheet.create({
  message: {
    padding: Spacing.l,
    borderBottomWidth: 1,
    borderBottomColor: LightPalette.background.level1,
  },
  centered: { textAlign: 'center' },
})
