import type { FormApi } from 'final-form'
import { useEffect } from 'react'
import { useSelector } from 'react-redux'
import { refreshForm } from '#/core/forms/refreshForm'
import type { ProfileFormValues } from '#/profile/profileForm'
import { profileInitialValuesSelector } from '#/profile/selectors'

/**
 * Merges newly loaded values into the profile form, keeping unsaved changes. The form's own
 * `initialValues` must stay constant, because a new object would reset it.
 */
export function useLoadedProfile(form: FormApi<ProfileFormValues>) {
  const loaded = useSelector(profileInitialValuesSelector)
  useEffect(() => {
    if (loaded) refreshForm(form, loaded)
  }, [form, loaded])
}
