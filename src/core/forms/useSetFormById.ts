import { NavigationContext } from '@react-navigation/core'
import { use, useEffect } from 'react'
import { useForm } from 'react-final-form'
import { removeForm, showForm } from '#/core/forms/registry'

/** Registers the surrounding form under `id`, if it has one, while this component is mounted. */
export function useSetFormById(id: string | undefined): void {
  const form = useForm()
  const navigation = use(NavigationContext)
  useEffect(() => {
    if (id === undefined) return
    const count = () => showForm(id, form)
    count()
    const stop = navigation?.addListener('focus', count)
    return () => {
      stop?.()
      removeForm(id, form)
    }
  }, [id, form, navigation])
}
