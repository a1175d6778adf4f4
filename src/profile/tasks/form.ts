import { select } from 'typed-redux-saga'
import { refreshForm } from '#/core/forms/refreshForm'
import { getFormById } from '#/core/forms/registry'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import type { ProfileFormValues } from '#/profile/profileForm'
import { userActions } from '#/profile/requests'
import { profileInitialValuesSelector } from '#/profile/selectors'

/** The profile form; undefined while the editor is closed. */
export const profileForm = () => getFormById<ProfileFormValues>(userActions.UPDATE_USER_DATA)

/** Merges the stored profile into the open form, keeping unsaved changes. */
export function* refreshProfileForm(form = profileForm()): SagaGenerator {
  const values = yield* select(profileInitialValuesSelector)
  if (form && values) refreshForm(form, values)
}
