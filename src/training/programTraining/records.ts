import { listOf, number, optional, recordOf, text } from '#/core/http/schemas'

export const PROGRAM_TRAINING_TYPES = { VIDEO: 'Video' } as const

export interface ProgramTrainingItem {
  id: string
  /** One of `PROGRAM_TRAINING_TYPES`. */
  type: string
  duration: string
  /** Its id at the public video service. */
  youtubeVideoId: string
  /** When the member completed it, in milliseconds. */
  completed?: number
}

/** A training that every member has to complete before the first day. */
export interface ProgramTraining {
  id: string
  title: string
  description: string
  items: readonly ProgramTrainingItem[]
  /** When the member completed it, in milliseconds. */
  completed?: number
}

const PROGRAM_TRAININGS: readonly ProgramTraining[] = [
  {
    id: 'TRPV',
    title: 'TRPV Training',
    description: 'TRPV training completion required.',
    items: [
      {
        id: '9a0032a0-9918-4986-84bf-6724caf112b8',
        type: PROGRAM_TRAINING_TYPES.VIDEO,
        duration: '16 minutes',
        youtubeVideoId: 'trpvVideo01',
      },
    ],
  },
]

const completedItem = recordOf({ id: text }, { completed: number })

/** `sort` ends with the id of the training, after a "_". */
export const programTrainingStatus = recordOf(
  { sort: text },
  { completed: optional(number), programTrainingItems: listOf(completedItem) },
)
export type ProgramTrainingStatus = ReturnType<typeof programTrainingStatus>

/** A member has completed a training, or items of one; `completed` is in milliseconds. */
export interface Completion {
  /** The id of the training. */
  type: string
  completed?: number
  programTrainingItems?: readonly { id: string; completed: number }[]
}

const statusOf = (id: string, statuses: readonly ProgramTrainingStatus[]) =>
  statuses.find(({ sort }) => sort.split('_')[1] === id)

/** The statuses as they are once the backend has the completion. */
export function withCompletion(
  statuses: readonly ProgramTrainingStatus[],
  { type, completed, programTrainingItems = [] }: Completion,
): readonly ProgramTrainingStatus[] {
  const before = statusOf(type, statuses)
  const status = {
    sort: `_${type}`,
    completed: completed ?? before?.completed,
    programTrainingItems: [...programTrainingItems, ...(before?.programTrainingItems ?? [])],
  }
  // The first status of a training counts, and the first completion of an item.
  return [status, ...statuses]
}

/** Merges the member's completion statuses into the trainings. */
export const withStatuses = (
  statuses: readonly ProgramTrainingStatus[],
): readonly ProgramTraining[] =>
  PROGRAM_TRAININGS.map((training) => {
    const status = statusOf(training.id, statuses)
    if (!status) return training
    const items = training.items.map((item) => ({
      ...item,
      completed: status.programTrainingItems?.find(({ id }) => id === item.id)?.completed,
    }))
    return { ...training, completed: status.completed, items }
  })
