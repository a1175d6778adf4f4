import type {
  assessment,
  checkedInEvent,
  recruiterExperience,
  zodavAvavi,
} from '#/core/api/operations/profile'
import type { training } from '#/core/api/operations/training'
import type { UserAchievement } from '#/leaderboard/achievements/records'

export type { User } from '#/core/api/user'

export type Assessment = ReturnType<typeof assessment>
export type ZodavAvavi = ReturnType<typeof zodavAvavi>

/** The training group, and the progress that this device keeps beside it. */
export interface Training extends ReturnType<typeof training> {
  storedFlashcardData?: object
  recentQuizScores?: object
  currentBMTWorkout?: object
  bmtWorkoutProgress?: object
}

export type WeightEntry = NonNullable<Training['weightLog']>[number]

/** What a recruiter sees and sets on a recruit's profile. */
export interface RecruitFormValues {
  awaitingTraining?: boolean
  /** As kept, or the ISO text of a day that was picked. */
  trainingStartDate?: number | string | null
  availabilityDate?: number | null
  weight?: WeightEntry['weight']
}

export interface UserData {
  assessment: Assessment | null
  zodavAvavi: ZodavAvavi | null
  training: Training | null
}

type Experience = ReturnType<typeof recruiterExperience>
/** A recruiter's history; null deletes a list. */
export type RecruiterExperience = { [List in keyof Experience]: Experience[List] | null }

/** An event that a user checked into; `eventId` alone until the list is loaded again. */
export type CheckedInEvent = ReturnType<typeof checkedInEvent>

export interface RecruiterOverviewData {
  achievements?: UserAchievement[]
  eventsAttending?: CheckedInEvent[]
}

/** By kind of notification; one that is missing is on. */
export type NotificationSettings = Record<string, boolean>

type FieldsOf<T> = readonly (keyof T)[]

/** Which group of the profile's data a field of the profile form belongs to. */
export const userDataFieldGroupings = {
  zodavAvavi: ['relocate', 'wantsInsurance', 'partTime', 'fullTime'] satisfies FieldsOf<ZodavAvavi>,
  assessment: [
    'dateOfBirth',
    'height',
    'weight',
    'maritalStatus',
    'dependents',
    'citizenship',
    'school',
    'degree',
    'specialty',
    'graduationDate',
    'gpa',
    'priorMilitary',
  ] satisfies FieldsOf<Assessment>,
  training: [
    'trainingStartDate',
    'qtScore',
    'mechanicalScore',
    'adminScore',
    'generalScore',
    'engineeringScore',
    'availabilityDate',
  ] satisfies FieldsOf<Training>,
}
