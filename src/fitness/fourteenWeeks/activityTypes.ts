/*
 * Ties the names of a plan's activities to the animations that demonstrate them.
 */
import { exercisePictures } from '#/training/media'

/** The types of a plan's activities. */
export const EXERCISE_TYPES = {
  STRETCH_OR_WARMUP: 'stretch/warm-up',
  STRETCH: 'stretch',
  SITUP_OR_PUSHUP: 'sit-/push-up',
  WALK: 'walk',
  JOG: 'jog',
  RUN: 'run',
} as const

/**
 * Several types share a picture: walk, jog and run use the same one. The keys are plain strings,
 * so that a type outside the list can be looked up too and gives undefined.
 */
const byType = new Map<string, number>([
  [EXERCISE_TYPES.STRETCH_OR_WARMUP, exercisePictures.stretch],
  [EXERCISE_TYPES.STRETCH, exercisePictures.stretch],
  [EXERCISE_TYPES.SITUP_OR_PUSHUP, exercisePictures.pushUp],
  [EXERCISE_TYPES.WALK, exercisePictures.run],
  [EXERCISE_TYPES.JOG, exercisePictures.run],
  [EXERCISE_TYPES.RUN, exercisePictures.run],
])

/** Nothing for types that have no animation. */
export const demonstrationOf = (type: string | null | undefined) => byType.get(type ?? '')
