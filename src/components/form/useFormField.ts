import { getIn } from 'final-form'
import { useEffect, useRef } from 'react'
import { type UseFieldConfig, useField, useForm } from 'react-final-form'

/**
 * `useField` for fields that can leave the form and come back. By itself it then replaces the form's value with
 * the initial one: https://github.com/final-form/react-final-form/issues/1095
 */
export function useFormField(name: string, config: UseFieldConfig) {
  const form = useForm<Record<string, unknown>>()
  const value = useRef<unknown>(undefined)
  // Effects run in order: the one in `useField` that replaces the value runs between these two. A layout effect
  // would read the value too early, and undo what other effects have changed since.
  useEffect(() => {
    value.current = getIn(form.getState().values, name)
  }, [form, name])
  const field = useField(name, config)
  useEffect(() => form.change(name, value.current), [form, name])
  return field
}
