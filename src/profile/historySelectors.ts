import { createSelector } from 'reselect'
import { createFormSelector } from '#/core/forms/registry'
import type { ProfileFormValues } from '#/profile/profileForm'
import type { RecruiterExperience } from '#/profile/records'
import { userActions } from '#/profile/requests'
import { ownRecruiterExperienceSelector } from '#/profile/selectors'

// Not in selectors.ts, which loads before the first screen: this module subscribes to the form.
const profileFormState = createFormSelector<ProfileFormValues>(userActions.UPDATE_USER_DATA)

/** Current values of the profile form; undefined before it was first opened. */
const selectEditProfileFormValues = () => profileFormState().values

const hasEntries = (list: keyof RecruiterExperience) =>
  createSelector(ownRecruiterExperienceSelector, selectEditProfileFormValues, (saved, typed) =>
    Boolean(saved[list]?.length || typed?.[list]?.length),
  )

export const ownRecruiterHasCivilianEducationSelector = hasEntries('civilianEducation')
export const ownRecruiterHasMilitaryEducationSelector = hasEntries('militaryEducation')
export const ownRecruiterHasMilitaryServiceExperienceSelector = hasEntries(
  'militaryServiceExperience',
)
export const ownRecruiterHasMilitaryServiceRankSelector = hasEntries('militaryServiceRank')
