import { pictures } from '#/design/pictures'

/** The types of a plan's activities. */
export const EXERCISE_TYPES = {
  STRETCH_OR_WARMUP: 'stretch/warm-up',
  STRETCH: 'stretch',
  SITUP_OR_PUSHUP: 'sit-/push-up',
  WALK: 'walk',
  JOG: 'jog',
  RUN: 'run',
} as const

const demonstrations = new Map<string, number>([
  [EXERCISE_TYPES.STRETCH_OR_WARMUP, pictures.stretching],
  [EXERCISE_TYPES.STRETCH, pictures.stretching],
  [EXERCISE_TYPES.SITUP_OR_PUSHUP, pictures.trainingSchedule],
  [EXERCISE_TYPES.WALK, pictures.running],
  [EXERCISE_TYPES.JOG, pictures.running],
  [EXERCISE_TYPES.RUN, pictures.running],
])

export const demonstrationOf = (type: string | null | undefined) =>
  demonstrations.get(type ?? '') ?? pictures.trainingSchedule
