import type { training } from '#/core/api/operations/training'
import type {
  chainOfCommandEntry,
  packingList,
  packingListPdf,
  personalFinances,
  question,
} from '#/core/cms/operations/training'
import type { RouteName } from '#/core/navigation/routes'

/** The training group of a user's data, as the backend keeps it. */
export type Training = ReturnType<typeof training>

export type WeightLogEntry = NonNullable<Training['weightLog']>[number]
export type PTHistoryEntry = NonNullable<Training['ptHistory']>[number]
export type CompletedWorkout = NonNullable<Training['completedWorkoutData']>[number]

export type PackingList = ReturnType<typeof packingList>
export type PackingListPdf = ReturnType<typeof packingListPdf>
export type PersonalFinances = ReturnType<typeof personalFinances>
export type Question = ReturnType<typeof question>

export type ChainOfCommandEntry = ReturnType<typeof chainOfCommandEntry>

export interface QuestionCategory {
  categorySlug: string
  displayName: string
}

/** The lists of ticked ids. */
export type Checklist = 'packingList' | 'financeList'
/** The lists that are saved whole. */
export type ProgressList = Checklist | 'ptHistory'
/** Lists with changes that the backend lacks, each beside what it was before them. */
export type UnsavedProgress = {
  readonly [L in ProgressList]?: { before: readonly unknown[]; entries: readonly unknown[] }
}

/** A node of the menu tree: it opens a page, or the list of its children. */
export type ResourceCategory = { id: string; name: string } & (
  | { view: RouteName; subCategories?: never }
  | { view?: never; subCategories: readonly ResourceCategory[] }
)

/** The result of one calculation. Each value has its limit; `runTime` is in seconds. */
export interface PTScore extends Required<PTHistoryEntry> {
  waistMax: number
  runTime: number
  runMax: number
  pushUpsMin: number
  sitUpsMin: number
}

/** What the PT calculator takes, as typed. */
export interface PTData {
  age: string
  gender: 'm' | 'f'
  waist: string
  run: string
  pushUps: string
  sitUps: string
}

export type PTCalculatorDefaults = Partial<Pick<PTData, 'waist' | 'age' | 'gender'>>

/** What this device keeps of a user's studies and workout cards. */
export interface DeviceProgress {
  /** The slugs of the cards that are learned, by category. */
  storedFlashcardData: Readonly<Record<string, readonly string[]>>
  /** By category. */
  recentQuizScores: Readonly<Record<string, number>>
  /** The card that is being worked on. */
  currentBMTWorkout: object
  /** The slugs of the exercises that are done, by subcategory. */
  bmtWorkoutProgress: Readonly<Record<string, readonly string[]>>
}

/** The initial values of the lists and of the 14-week plan. */
export const NO_PROGRESS = {
  packingList: [],
  financeList: [],
  ptHistory: [],
  weightLog: [],
  workoutWeeksCompleted: [],
  completedWorkoutData: [],
  exercisesComplete: 0,
  workoutWeekExpiration: null,
  currentWorkoutWeek: 1,
} satisfies Training

type ProgressField = keyof typeof NO_PROGRESS

/**
 * Progress to restore. A field that is missing could not be read, or is kept nowhere but in the store:
 * reducers leave what they hold of it. A field that a record lacks is here as its empty value.
 */
export type SavedProgress = Readonly<Pick<Training, ProgressField> & Partial<DeviceProgress>>

/** The progress in a training record that was read; a new account has none yet. */
export function progressOf(record: Training | null): SavedProgress {
  const fields = Object.entries(NO_PROGRESS) as [ProgressField, unknown][]
  return Object.fromEntries(fields.map(([name, none]) => [name, record?.[name] ?? none]))
}
