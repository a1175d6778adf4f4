import { type Day, toLocalDay } from '#/profile/days'
import type { Assessment, RecruiterExperience, User, UserData, ZodavAvavi } from '#/profile/records'
import type { Training } from '#/training/records'

/** The form fields that are stored in the user's record. */
const personFields = [
  'firstName',
  'lastName',
  'phoneNumber',
  'kmnIdentification',
  'cssEmail',
  'email',
  'contactEmail',
  'recruiterComponent',
  'branchOfService',
  'rank',
  'recruiterLeadType',
  'recruiterCode',
] as const

const siteFields = [
  'website',
  'websiteOverview',
  'facebookUrl',
  'youtubeUrl',
  'linkedInUrl',
  'instagramUrl',
  'googleBusinessPageUrl',
  'twitterUrl',
  'hideLeadsCapture',
  'documents',
  'calendarLink',
] as const

export const historyFields = [
  'civilianEducation',
  'militaryEducation',
  'militaryServiceExperience',
  'militaryServiceRank',
] as const satisfies readonly (keyof RecruiterExperience)[]

type Days = 'dateOfBirth' | 'graduationDate' | 'trainingStartDate' | 'availabilityDate'

/** Values of the profile form. An emptied field is absent or null. */
export interface ProfileFormValues
  extends Partial<Pick<User, (typeof personFields)[number] | (typeof siteFields)[number]>>,
    Omit<Assessment, Days | 'height'>,
    ZodavAvavi,
    Omit<Training, Days>,
    RecruiterExperience,
    Partial<Record<Days, Day | null>> {
  heightFeet?: number | null
  heightInches?: number | null
}

function pick<T extends object, K extends keyof T>(from: T, keys: readonly K[]) {
  return Object.fromEntries(keys.map((key) => [key, from[key]])) as Pick<T, K>
}

/** Initial values of the profile form. Later sources override earlier ones. */
export function profileFormValues(
  user: User,
  data: UserData | null,
  history: RecruiterExperience,
): ProfileFormValues {
  const { height, ...assessment } = data?.assessment ?? {}
  const values: ProfileFormValues = {
    ...pick(user, personFields),
    ...assessment,
    ...data?.zodavAvavi,
    ...data?.training,
    ...pick(history, historyFields),
    ...pick(user, siteFields),
  }
  if (height) {
    values.heightFeet = Math.floor(height / 12)
    values.heightInches = height % 12
  }
  for (const field of ['trainingStartDate', 'dateOfBirth', 'graduationDate'] as const) {
    const day = values[field]
    if (day) values[field] = toLocalDay(day)
  }
  return values
}
