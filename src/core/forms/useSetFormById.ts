import { NavigationContext } from '@react-navigation/core'
import { use, useEffect } from 'react'
import { useForm } from 'react-final-form'
import { removeForm, showForm } from '#/core/forms/registry'

/** Lets others find the form around this component by `id`, as long as the component is shown. */
export function useSetFormById(id: string): void {
  const form = useForm()
  const navigation = use(NavigationContext)
  useEffect(() => {
    const count = () => showForm(id, form)
    count()
    const stop = navigation?.addListener('focus', count)
    return () => {
      stop?.()
      removeForm(id, form)
    }
  }, [id, form, navigation])
}
