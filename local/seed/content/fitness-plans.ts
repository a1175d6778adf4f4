/*
 * Defines three fitness plans and the workout cards that one of them contains. A plan is filled
 * with weeks, with cards, or with neither but a `routeSlug`. The cards are also exported on their
 * own, and both exports share the same array.
 */
import { picture, workout } from '../media.ts'

/**
 * `as const` keeps the picture names as literal types, so `workout` receives a known name and not
 * just a string.
 */
const cards = [
  ['full-body', 'Full Body Strength', 'strength'],
  ['core', 'Core Strength', 'core'],
  ['endurance', 'Endurance', 'endurance'],
  ['mobility', 'Mobility', 'mobility'],
] as const

export const workoutCards = cards.map(([slug, name, image], index) => ({
  id: index + 1,
  name,
  slug,
  image: workout(image),
}))

/**
 * The weeks of the first plan repeat the ids and titles that fitness-events.ts puts into
 * `fitnessWeek`, so the number of weeks has to be changed in both places.
 */
export default [
  {
    id: 1,
    title: '14-Week Training Schedule',
    difficulty: 'Beginner',
    description: 'From the couch to the first day of basic training.',
    image: picture('track'),
    routeSlug: null,
    fitnessWeeks: Array.from({ length: 14 }, (_, index) => ({
      id: index + 1,
      title: `Week ${index + 1}`,
    })),
    workoutCards: [],
  },
  {
    id: 2,
    title: 'Daily Training',
    difficulty: 'Intermediate',
    description: 'Workout cards for those who train already',
    image: workout('strength'),
    routeSlug: null,
    fitnessWeeks: [],
    workoutCards,
  },
  {
    id: 3,
    title: 'Initial Fitness Test',
    difficulty: 'Advanced',
    description: 'See whether you are ready for your career field',
    image: workout('pullUps'),
    routeSlug: 'ift',
    fitnessWeeks: [],
    workoutCards: [],
  },
]
