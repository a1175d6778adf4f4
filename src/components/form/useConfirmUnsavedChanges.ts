import { useNavigation } from '@react-navigation/core'
import { useEffect } from 'react'
import { useForm } from 'react-final-form'
import { guardChanges, hasUnsavedChanges } from '#/core/forms/unsavedChanges'
import { confirm } from '#/platform/confirm'
import { keyboard } from '#/platform/keyboard'

/** Opens the dialog that confirms the loss of unsaved changes. */
export function confirmLeaving(): Promise<boolean> {
  keyboard.dismiss()
  return confirm({
    title: 'Unsaved Changes',
    message: 'You have unsaved changes. Are you sure you want to leave?',
    no: 'Stay',
    yes: 'Leave',
  })
}

/** Confirms before navigation discards unsaved changes of the surrounding form. */
export function useConfirmUnsavedChanges(ignore = false): void {
  const form = useForm()
  const navigation = useNavigation()
  useEffect(() => (ignore ? undefined : guardChanges(form)), [form, ignore])
  useEffect(() => {
    if (ignore) return
    let asking = false
    return navigation.addListener('beforeRemove', async (event) => {
      if (!hasUnsavedChanges(form)) return
      event.preventDefault()
      if (asking) return
      asking = true
      const leaves = await confirmLeaving()
      asking = false
      if (!leaves) return
      // An unchanged form lets the same action pass.
      form.restart()
      navigation.dispatch(event.data.action)
    })
  }, [navigation, form, ignore])
}
