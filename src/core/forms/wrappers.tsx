import type { FormSubscription } from 'final-form'
import { useForm, useFormState } from 'react-final-form'
import { withProps } from '#/core/utils/withProps'

/** Gives a component the form around it. */
export const withForm = withProps(() => ({ form: useForm() }))

/** Gives a component these parts of the state of the form around it, or without `parts` all. */
export const withFormState = (parts?: FormSubscription) =>
  withProps(() => ({ formState: useFormState({ subscription: parts }) }))
