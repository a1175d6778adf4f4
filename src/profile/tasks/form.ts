import { select } from 'typed-redux-saga'
import { refreshForm } from '#/core/forms/refreshForm'
import { getFormById } from '#/core/forms/registry'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import type { ProfileFormValues } from '#/profile/profileForm'
import { userActions } from '#/profile/requests'
import { profileInitialValuesSelector } from '#/profile/selectors'

/** The profile editor's form, while it is open. */
export const profileForm = () => getFormById<ProfileFormValues>(userActions.UPDATE_USER_DATA)

/** Shows in the open profile editor what has been loaded since, beside what the user has typed. */
export function* refreshProfileForm(form = profileForm()): SagaGenerator {
  const values = yield* select(profileInitialValuesSelector)
  if (form && values) refreshForm(form, values)
}
