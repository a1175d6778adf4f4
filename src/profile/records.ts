import type { UserAchievement } from '#/leaderboard/achievements/records'

/** A user as the backend keeps it. Fields that it adds besides these are kept and sent back. */
export interface User {
  id: string
  email?: string
  contactEmail?: string
  /** The address of the unit's commander support staff. */
  cssEmail?: string
  firstName?: string
  lastName?: string
  phoneNumber?: string | null
  kmnIdentification?: string
  roles?: string[]
  /** Twelve digits that others enter or scan to connect. */
  connectionCode?: string
  /** The path of the picture at the content service, or on this device once downloaded. */
  avatar?: string | null
  recruiterCode?: string
  recruiterComponent?: string | null
  recruiterLeadType?: string | null
  branchOfService?: string | null
  rank?: string | null
  website?: string
  websiteOverview?: string
  facebookUrl?: string
  youtubeUrl?: string
  linkedInUrl?: string
  instagramUrl?: string
  twitterUrl?: string
  googleBusinessPageUrl?: string
  calendarLink?: string
  hideLeadsCapture?: boolean
  documents?: RecruiterDocument[] | null
  viewedFeatures?: string[]
  acceptedPiiVerificationAt?: string | null
  squadronName?: string | null
  flightName?: string | null
}

interface RecruiterDocument {
  documentTitle?: string
  documentLink?: string
}

/** Dates are milliseconds since the epoch. */
export interface Assessment {
  dateOfBirth?: number | null
  /** Whole inches; 0 when not given. */
  height?: number
  /** Pounds, as typed. */
  weight?: number | string
  maritalStatus?: string
  dependents?: number
  citizenship?: string
  school?: string
  degree?: string
  specialty?: string
  graduationDate?: number | null
  gpa?: string
  priorMilitary?: boolean
}

export interface ZodavAvavi {
  relocate?: boolean
  wantsInsurance?: boolean
  partTime?: boolean
  fullTime?: boolean
}

export interface AsvabScores {
  qtScore?: number
  mechanicalScore?: number
  adminScore?: number
  generalScore?: number
  engineeringScore?: number
}

export interface WeightEntry {
  /** Pounds, as typed. */
  weight: number | string
  weightEntryDate: string | number
}

export interface Training extends AsvabScores {
  /** The day of entry into active duty, as its midnight in UTC. */
  trainingStartDate?: number | null
  availabilityDate?: number | null
  /** Newest first. */
  weightLog?: WeightEntry[]
  ptHistory?: unknown[]
  packingList?: unknown
  financeList?: unknown
  selectedSpecialtyCode?: string
  topSpecialtyCodes?: string[]
  /** Progress that this device keeps. */
  storedFlashcardData?: object
  recentQuizScores?: object
  currentBMTWorkout?: object
  bmtWorkoutProgress?: object
  workoutWeeksCompleted?: unknown[]
  completedWorkoutData?: unknown[]
  exercisesComplete?: number | null
  workoutWeekExpiration?: string | null
  currentWorkoutWeek?: number | null
}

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

interface CivilianEducation {
  degree?: string
  school?: string
  typeOfDegree?: string
  graduationDate?: string | null
  notes?: string
}

interface MilitaryEducation {
  school?: string
  location?: string
  completionDate?: string | null
  notes?: string
}

interface ServiceExperience {
  dutyTitle?: string
  dutyStation?: string
  /** The specialty code. */
  vdsc?: string
  startDate?: string | null
  endDate?: string | null
}

interface ServiceRank {
  rank?: string
  date?: string | null
}

/** A recruiter's history. */
export interface RecruiterExperience {
  civilianEducation?: CivilianEducation[] | null
  militaryEducation?: MilitaryEducation[] | null
  militaryServiceExperience?: ServiceExperience[] | null
  militaryServiceRank?: ServiceRank[] | null
}

/** An event that a user checked into; `eventId` alone until the list is loaded again. */
export interface CheckedInEvent {
  eventId: string
  checkedIn?: boolean
  favorite?: boolean
  addedToCalendar?: boolean
  startDate?: string | number
  endDate?: string | number
  name?: string
  location?: string
  attended?: boolean
  rating?: number | null
  sort?: string
  searchId?: string
}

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

type Group<T> = T | undefined

declare module '#/core/cms/answers' {
  interface CmsAnswers {
    setUserAvatar: User
    removeUserAvatar: User
  }
}

declare module '#/core/api/answers' {
  interface ApiAnswers {
    getUserById: User
    getUserDocuments: Pick<User, 'documents'>
    updateUser: User
    updateUserRoles: User | undefined
    removeMyStudentRecruiterRole: User
    getLoggedInUserAssessment: Group<Assessment>
    getLoggedInUserZodavAvavi: Group<ZodavAvavi>
    getUserTraining: Group<Training>
    updateUserAssessment: Assessment
    updateUserZodavAvavi: ZodavAvavi
    updateUserTraining: Training
    getCheckedInEvents: CheckedInEvent[]
    updateUserEvent: CheckedInEvent
    fetchRecruiterExperienceData: {
      educationHistory?: { civilian?: CivilianEducation[]; military?: MilitaryEducation[] }
      militaryService?: { experience?: ServiceExperience[]; rank?: ServiceRank[] }
    }
    updateRecruiterExperienceData: RecruiterExperience
    fetchNotificationSettings: NotificationSettings
    /** The setting's new state stands at the end of `sort`. */
    updateNotificationSetting: { sort: string }
  }
}
