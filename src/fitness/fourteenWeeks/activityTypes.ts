import { demonstrations } from '#/fitness/demonstrations'

/** The types of a plan's activities. */
export const EXERCISE_TYPES = {
  STRETCH_OR_WARMUP: 'stretch/warm-up',
  STRETCH: 'stretch',
  SITUP_OR_PUSHUP: 'sit-/push-up',
  WALK: 'walk',
  JOG: 'jog',
  RUN: 'run',
} as const

const byType = new Map<string, number>([
  [EXERCISE_TYPES.STRETCH_OR_WARMUP, demonstrations.stretch],
  [EXERCISE_TYPES.STRETCH, demonstrations.stretch],
  [EXERCISE_TYPES.SITUP_OR_PUSHUP, demonstrations.pushUp],
  [EXERCISE_TYPES.WALK, demonstrations.run],
  [EXERCISE_TYPES.JOG, demonstrations.run],
  [EXERCISE_TYPES.RUN, demonstrations.run],
])

/** Nothing for types that have no animation. */
export const demonstrationOf = (type: string | null | undefined) => byType.get(type ?? '')
