import { useForm, useFormState } from 'react-final-form'
import { withProps } from '#/core/utils/withProps'

// For callers outside this repository. New code uses the hooks directly.

/** Injects the surrounding form as the prop `form`. */
export const withForm = withProps(() => ({ form: useForm() }))

/** Injects the state of the surrounding form as the prop `formState`. */
export const withFormState = () => withProps(() => ({ formState: useFormState() }))
