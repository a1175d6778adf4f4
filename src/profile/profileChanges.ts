import { isSameValue } from '#/core/forms/refreshForm'
import { toUtcDay } from '#/profile/days'
import { historyFields, type ProfileFormValues } from '#/profile/profileForm'
import {
  type RecruiterExperience,
  type User,
  type UserData,
  userDataFieldGroupings,
} from '#/profile/records'

/** The current and the initial values of the profile form. */
export interface ProfileEdit {
  values: ProfileFormValues
  initial: ProfileFormValues
}

const isEmpty = (value: unknown) => value === undefined || value === null || value === ''

/**
 * The fields of the user's record to send, or nothing when there are none. A field that is empty and
 * was not emptied by the user is left out: its stored value may have been unreadable.
 */
export function userToSave(
  { values, initial }: ProfileEdit,
  user: User,
  confirmedEmail = values.email,
): Partial<User> | undefined {
  const email = confirmedEmail?.toLowerCase()
  const fields: Partial<User> = {
    firstName: values.firstName,
    lastName: values.lastName,
    kmnIdentification: values.kmnIdentification ?? '',
    // The backend takes no null here, and would refuse the whole record.
    hideLeadsCapture:
      values.hideLeadsCapture ?? (isEmpty(initial.hideLeadsCapture) ? undefined : false),
    phoneNumber: values.phoneNumber || null,
    cssEmail: values.cssEmail?.toLowerCase() ?? '',
    contactEmail: values.contactEmail?.toLowerCase() ?? '',
    recruiterCode: values.recruiterCode?.trim().toUpperCase() ?? '',
    recruiterComponent: values.recruiterComponent || null,
    recruiterLeadType: values.recruiterLeadType || null,
    branchOfService: values.branchOfService || null,
    rank: values.rank || null,
    website: values.website ?? '',
    websiteOverview: values.websiteOverview ?? '',
    facebookUrl: values.facebookUrl ?? '',
    youtubeUrl: values.youtubeUrl ?? '',
    linkedInUrl: values.linkedInUrl ?? '',
    instagramUrl: values.instagramUrl ?? '',
    twitterUrl: values.twitterUrl ?? '',
    googleBusinessPageUrl: values.googleBusinessPageUrl ?? '',
    calendarLink: values.calendarLink ?? '',
    documents: values.documents ?? null,
  }
  const record: Partial<User> = Object.fromEntries(
    Object.entries(fields).filter(
      ([name, value]) => !isEmpty(value) || !isEmpty(initial[name as keyof ProfileFormValues]),
    ),
  )
  if (email && email !== user.email?.toLowerCase()) record.email = email
  return Object.keys(record).length ? record : undefined
}

const dayFields = [
  'dateOfBirth',
  'graduationDate',
  'trainingStartDate',
  'availabilityDate',
] as const

/**
 * The three groups of profile data to send. Emptied fields are sent as null. Fields that were neither
 * loaded nor entered are left out, so that no stored value is overwritten.
 */
export function dataToSave({ values, initial }: ProfileEdit, stored: UserData | null) {
  const sent = new Map<string, unknown>()
  for (const name of Object.values(userDataFieldGroupings).flat()) {
    const value = values[name as keyof ProfileFormValues]
    if (!isEmpty(value)) sent.set(name, value)
    else if (!isEmpty(initial[name as keyof ProfileFormValues])) sent.set(name, null)
  }
  const storedDays = { ...stored?.assessment, ...stored?.training }
  for (const name of dayFields) {
    const day = values[name]
    if (day) sent.set(name, toUtcDay(day, storedDays[name]))
  }
  const { heightFeet, heightInches } = values
  const heights = [heightFeet, heightInches, initial.heightFeet, initial.heightInches]
  if (stored?.assessment?.height !== undefined || !heights.every(isEmpty))
    sent.set('height', 12 * (heightFeet ?? 0) + (heightInches ?? 0))

  const group = (names: readonly string[]) =>
    Object.fromEntries([...sent].filter(([name]) => names.includes(name)))
  const zodavAvavi = group(userDataFieldGroupings.zodavAvavi)
  return {
    zodavAvavi: Object.keys(zodavAvavi).length ? zodavAvavi : undefined,
    assessment: group(userDataFieldGroupings.assessment),
    training: group(userDataFieldGroupings.training),
  }
}

/** The lists of a recruiter's history that the user changed; nothing when there are none. */
export function historyToSave({ values, initial }: ProfileEdit): RecruiterExperience | undefined {
  const changed = historyFields.filter((name) => !isSameValue(values[name], initial[name]))
  if (!changed.length) return undefined
  return Object.fromEntries(changed.map((name) => [name, values[name] ?? null]))
}

const socialLinks = [
  'facebookUrl',
  'youtubeUrl',
  'linkedInUrl',
  'instagramUrl',
  'twitterUrl',
  'googleBusinessPageUrl',
] as const

/** The changed links by field name: the new URL, or false when emptied. */
export function changedLinks({ values, initial }: ProfileEdit) {
  return Object.fromEntries(
    socialLinks
      .filter((name) => !isSameValue(values[name], initial[name]))
      .map((name) => [name, values[name] || false]),
  )
}
