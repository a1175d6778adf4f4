import type { Config, FormApi } from 'final-form'
import { type ReactNode, use, useState } from 'react'
import { Form as FormState, useForm, useFormState } from 'react-final-form'
import { firstError, getErrorMessage } from '#/components/form/errors'
import { FormFields } from '#/components/form/fieldParts'
import { screenReader } from '#/platform/screenReader'

/** What a form's content can draw from. It redraws when one of these turns, not with every key. */
export type FormFlags = {
  /** Whether any value differs from its initial one. */
  readonly dirty: boolean
  readonly pristine: boolean
  readonly valid: boolean
  readonly invalid: boolean
  readonly submitting: boolean
}

type FormRenderProps<Values extends object> = FormFlags & {
  readonly form: FormApi<Values>
  /**
   * Validates all fields. When all pass, the form's `onSubmit` gets the values; else the first wrong
   * one is scrolled into view, and gets the focus if it is a text field.
   */
  readonly handleSubmit: () => void
}

export type FormProps<Values extends object> = Config<Values> & {
  children: (props: FormRenderProps<Values>) => ReactNode
}

/** Holds what is entered into the fields inside it. */
export function Form<Values extends object>({ children, ...config }: FormProps<Values>) {
  const [fields] = useState(() => new Map<string, () => void>())
  return (
    <FormFields value={fields}>
      <FormState<Values> {...config} subscription={{}}>
        {() => <Content<Values>>{children}</Content>}
      </FormState>
    </FormFields>
  )
}

const shown = { dirty: true, pristine: true, valid: true, invalid: true, submitting: true }

function Content<Values extends object>({ children }: Pick<FormProps<Values>, 'children'>) {
  const form = useForm<Values>()
  const fields = use(FormFields)
  const { dirty, valid, submitting } = useFormState({ subscription: shown })
  return children({
    form,
    handleSubmit: () => {
      form.submit()
      const wrong = form.getState().submitFailed && firstWrongField(form)
      if (!wrong) return
      screenReader.announce(wrong.message)
      fields.get(wrong.name)?.()
    },
    dirty: dirty === true,
    pristine: !dirty,
    valid: valid === true,
    invalid: !valid,
    submitting: submitting === true,
  })
}

/** The first field with an error, and what it shows. */
function firstWrongField<Values extends object>(form: FormApi<Values>) {
  for (const name of form.getRegisteredFields()) {
    const { error, data } = form.getFieldState(name as keyof Values) ?? {}
    const wrong = firstError(error)
    if (wrong) return { name, message: getErrorMessage(data?.label ?? '', wrong) }
  }
}

/** The values of the form around this component, which is drawn anew with every change of them. */
export function useFormValues<Values extends object>(): Values {
  return useFormState<Values>({ subscription: { values: true } }).values
}
