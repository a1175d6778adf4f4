import type {
  assessment,
  checkedInEvent,
  recruiterExperience,
  zodavAvavi,
} from '#/core/api/operations/profile'
import type { EventRecord } from '#/home/events/requests'
import type { UserAchievement } from '#/leaderboard/achievements/slice'
import type { Chatroom } from '#/messaging/records'
import type { DeviceProgress, Training, WeightLogEntry } from '#/training/records'

export type { User } from '#/core/api/user'

export type Assessment = ReturnType<typeof assessment>
export type ZodavAvavi = ReturnType<typeof zodavAvavi>

/** What a recruiter sees and sets on a recruit's profile. */
export interface RecruitFormValues {
  awaitingTraining?: boolean
  /** The stored timestamp, or the ISO string of a picked date. */
  trainingStartDate?: number | string | null
  availabilityDate?: number | null
  weight?: WeightLogEntry['weight']
}

export interface UserData {
  assessment: Assessment | null
  zodavAvavi: ZodavAvavi | null
  /** With the progress that this device keeps. */
  training: (Training & Partial<DeviceProgress>) | null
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

/** What was loaded about another user. */
export interface PersonData {
  /** Of a recruit; null without a record. */
  training?: Training | null
  /** Of a recruiter, like the next two. */
  experience?: RecruiterExperience
  overview?: RecruiterOverviewData
  /** Those that the recruiter attends, as the content service describes them. */
  events?: readonly EventRecord[]
  chatrooms?: readonly Chatroom[]
}

/** By kind of notification. A missing key means on. */
export type NotificationSettings = Record<string, boolean>

type FieldsOf<T> = readonly (keyof T)[]

/** The profile form's fields by the group that stores them. */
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
