/*
 * Lays out the fields of a unit's code and leaves the rest to the generic form: the caller
 * supplies the first values, the loading state and what to do on submit. Name, component and
 * description are required, while the three contact fields may stay empty.
 */
import { fieldOf } from '#/components/form/Field'
import { MAX_LENGTH } from '#/components/form/limits'
import { PhoneNumberInput } from '#/components/form/PhoneNumberInput'
import { RenderInputBox } from '#/components/form/RenderInputBox'
import { SelectRender } from '#/components/form/Select'
import { NAME, OF_ANOTHER_PERSON } from '#/components/form/textProps'
import { optionalEmail, required } from '#/components/form/validators'
import { TYPES_OF_COMPONENT } from '#/leads/options'
import { FieldPair } from '#/profile/edit/fields'
import { LongTextField } from '#/qrcodes/forms/LongTextField'
import { QrForm } from '#/qrcodes/forms/QrForm'
import type { UnitQrCodeBody } from '#/qrcodes/units/queries'

type UnitQrCodeFormProps = {
  /**
   * Contact fields may be undefined here, as when the creation page knows no email or phone number
   * of the user.
   */
  initialValues: UnitQrCodeBody
  isLoading: boolean
  /**
   * The caller has to call onSaved itself once the save has succeeded. The creation page does so
   * in onSuccess, so a failed request never reports the form as saved.
   */
  onSubmit: (values: UnitQrCodeBody, onSaved: () => void) => void
}

/**
 * Made once for the module: a component created during a render would be a new type each time, and
 * React would remount the inputs under the user's fingers.
 */
const Field = fieldOf<UnitQrCodeBody>()

/**
 * The completeness check repeats the required validators and has to be kept in step with them.
 * With a name and a component but the description '', it yields false; contact details do not
 * count.
 */
export const UnitQrCodeForm = (form: UnitQrCodeFormProps) => (
  <QrForm<UnitQrCodeBody>
    {...form}
    submitLabel="SAVE"
    loadingLabel="update-qr-code"
    isComplete={({ name, component, description }) => Boolean(name && component && description)}
  >
    <FieldPair>
      <Field
        name="name"
        component={RenderInputBox}
        validate={required}
        label="Name"
        accessibilityLabel="Unit Name"
        maxLength={MAX_LENGTH.STANDARD}
      />
      <Field
        name="component"
        component={SelectRender<string>}
        validate={required}
        label="Component"
        accessibilityLabel="Component Field"
        items={TYPES_OF_COMPONENT}
        multiline={false}
      />
    </FieldPair>
    <LongTextField
      name="description"
      validate={required}
      label="Description"
      accessibilityLabel="Unit Description Box"
    />
    <FieldPair>
      <Field
        name="contactName"
        component={RenderInputBox}
        label="Contact Name"
        accessibilityLabel="Contact Name"
        {...NAME}
        {...OF_ANOTHER_PERSON}
      />
      <PhoneNumberInput
        name="contactPhoneNumber"
        label="Phone Number"
        accessibilityLabel="Contact Phone Number Field"
        {...OF_ANOTHER_PERSON}
      />
    </FieldPair>
    <Field
      name="contactEmail"
      component={RenderInputBox}
      validate={optionalEmail}
      label="Email Address"
      accessibilityLabel="Contact Email Field"
      keyboardType="email-address"
      maxLength={MAX_LENGTH.STANDARD}
      {...OF_ANOTHER_PERSON}
    />
  </QrForm>
)
