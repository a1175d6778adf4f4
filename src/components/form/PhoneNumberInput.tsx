import type { ComponentProps } from 'react'
import { DigitsInputBox } from '#/components/form/DigitsInputBox'
import { PHONE_NUMBER } from '#/components/form/digits'
import { Field } from '#/components/form/Field'
import { composeValidators, minLength, type Validator } from '#/components/form/validators'

type PhoneNumberInputProps = Partial<
  Omit<ComponentProps<typeof DigitsInputBox>, 'input' | 'meta'>
> & {
  name: string
  /** Runs before the check that the number is complete. */
  validate?: Validator<string | null | undefined>
}

const validPhone = minLength(PHONE_NUMBER.length)

/** A form field for a phone number. The form stores its ten digits. */
export function PhoneNumberInput({ validate, ...rest }: PhoneNumberInputProps) {
  return (
    <Field
      component={DigitsInputBox}
      pattern={PHONE_NUMBER}
      tone="default"
      keyboardType="phone-pad"
      autoComplete="tel"
      textContentType="telephoneNumber"
      validate={validate ? composeValidators(validate, validPhone) : validPhone}
      {...rest}
    />
  )
}
