import type { FieldAdapterProps } from '#/components/form/fields'
import type { Validator } from '#/components/form/validators'
import { Field } from '#/profile/edit/fields'
import {
  LabelledInputBox,
  type LabelledInputBoxProps,
} from '#/profile/edit/recruiter/LabelledInputBox'
import { splicePrefix } from '#/profile/edit/recruiter/splicePrefix'
import type { ProfileFormValues } from '#/profile/profileForm'

type InputProps = Omit<LabelledInputBoxProps, 'innerLabel' | keyof FieldAdapterProps>

type WebsiteLabelFieldProps = InputProps & {
  name: keyof ProfileFormValues
  /** The fixed part behind "https://"; may be empty. */
  urlDomain: string
  validate: Validator<string, ProfileFormValues>
}

/** A URL field that edits only what follows a fixed prefix. */
export function WebsiteLabelField(props: WebsiteLabelFieldProps) {
  return (
    <Field
      component={SplicedInput}
      trim
      keyboardType="url"
      autoCapitalize="none"
      autoCorrect={false}
      {...props}
    />
  )
}

type SplicedInputProps = FieldAdapterProps & InputProps & { urlDomain: string }

function SplicedInput({ input, urlDomain, ...rest }: SplicedInputProps) {
  const { show, store } = splicePrefix(urlDomain)
  const { innerLabel, text } = show(input.value)
  return (
    <LabelledInputBox
      {...rest}
      innerLabel={innerLabel}
      input={{
        ...input,
        value: text,
        onChange: (typed) => input.onChange(store(typed ?? '', input.value)),
      }}
    />
  )
}
