import type { FormApi } from 'final-form'
import { useEffect } from 'react'
import { useSelector } from 'react-redux'
import { refreshForm } from '#/core/forms/refreshForm'
import type { ProfileFormValues } from '#/profile/profileForm'
import { profileInitialValuesSelector } from '#/profile/selectors'

/**
 * Shows in the profile editor what is loaded while it is open, and leaves alone what the user has
 * typed. The form itself must start from values that never change: a form forgets what was typed when
 * it is given others.
 */
export function useLoadedProfile(form: FormApi<ProfileFormValues>) {
  const loaded = useSelector(profileInitialValuesSelector)
  useEffect(() => {
    if (loaded) refreshForm(form, loaded)
  }, [form, loaded])
}
