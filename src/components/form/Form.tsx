import type { Config, FormApi } from 'final-form'
import type { ReactNode } from 'react'
import { Form as FormState, useForm, useFormState } from 'react-final-form'
import { firstError, getErrorMessage } from '#/components/form/errors'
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
  /** Validates all fields; when all pass, the form's `onSubmit` gets the values. */
  readonly handleSubmit: () => void
}

export type FormProps<Values extends object> = Config<Values> & {
  children: (props: FormRenderProps<Values>) => ReactNode
}

/** Holds what is entered into the fields inside it. */
export function Form<Values extends object>({ children, ...config }: FormProps<Values>) {
  return (
    <FormState<Values> {...config} subscription={{}}>
      {() => <Content<Values>>{children}</Content>}
    </FormState>
  )
}

const shown = { dirty: true, pristine: true, valid: true, invalid: true, submitting: true }

function Content<Values extends object>({ children }: Pick<FormProps<Values>, 'children'>) {
  const form = useForm<Values>()
  const { dirty, valid, submitting } = useFormState({ subscription: shown })
  return children({
    form,
    handleSubmit: () => {
      form.submit()
      if (form.getState().submitFailed) screenReader.announce(firstErrorIn(form))
    },
    dirty: dirty === true,
    pristine: !dirty,
    valid: valid === true,
    invalid: !valid,
    submitting: submitting === true,
  })
}

/** What the first field with an error shows. */
function firstErrorIn<Values extends object>(form: FormApi<Values>): string {
  for (const name of form.getRegisteredFields()) {
    const { error, data } = form.getFieldState(name as keyof Values) ?? {}
    const wrong = firstError(error)
    if (wrong) return getErrorMessage(data?.label ?? '', wrong)
  }
  return ''
}

/** The values of the form around this component, which is drawn anew with every change of them. */
export function useFormValues<Values extends object>(): Values {
  return useFormState<Values>({ subscription: { values: true } }).values
}
