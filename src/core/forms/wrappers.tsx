import { useForm, useFormState } from 'react-final-form'
import { withProps } from '#/core/utils/withProps'

/** Gives a component the form around it. */
export const withForm = withProps(() => ({ form: useForm() }))

/** Gives a component the whole state of the form around it. */
export const withFormState = () => withProps(() => ({ formState: useFormState() }))
