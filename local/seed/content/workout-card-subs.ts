/*
 * Gives every workout card its routines, and every routine its exercises. The export goes through
 * the cards, finds the routines by the card's slug, and builds ids and slugs from the card
 * downwards. Exercises are written in a short form, in which videos, image and byWeek are replaced
 * on the way out and the other fields pass through unchanged.
 */
import { workout } from '../media.ts'
import { workoutCards } from './fitness-plans.ts'

interface Exercise {
  name: string
  /**
   * Text where a number will not do, such as the range '8-10' or 'AMRAP'.
   */
  reps?: number | string
  sets?: number
  isRepsEach?: boolean
  /**
   * Left out for exercises counted in repetitions. In the routines here 'duration' goes with
   * minutes in duration, and 'hold' with seconds in timeLimit.
   */
  exerciseType?: 'reps' | 'duration' | 'hold'
  /** Minutes. */
  duration?: number
  /** Seconds. */
  timeLimit?: number
  description?: string
  /**
   * Ids without a path. The export turns 'v911' into '/videos/v911', and a missing list into an
   * empty one.
   */
  videos?: string[]
  /**
   * A name for the workout helper, not a path. Without one the export writes null.
   */
  image?: string
  /** Repetitions that grow from week to week. */
  byWeek?: boolean
}

/**
 * Unlike the slugs of careers and links, these drop digits too, so names that differ only in a
 * number would collide.
 */
const slugOf = (name: string) => name.toLowerCase().replace(/[^a-z]+/g, '-')

/**
 * Used in three routines. The export copies its fields into a new object each time, so each use
 * has its own id and slug.
 */
const PLANK: Exercise = {
  name: 'Plank',
  exerciseType: 'hold',
  timeLimit: 45,
  description:
    'Rest on your forearms and toes and make one straight line from head to heels. Draw the belly in and keep breathing.',
  videos: ['v911'],
}
const JUMPING_JACKS: Exercise = {
  name: 'Jumping Jacks',
  exerciseType: 'duration',
  duration: 2,
  description: 'Jump with your legs apart and your arms above your head, and back again.',
  image: 'endurance',
}
const LUNGES: Exercise = {
  name: 'Lunges',
  reps: 10,
  isRepsEach: true,
  description:
    'Step forward and go down until the back knee nearly touches the ground. The front knee stays above the ankle. Push yourself back up and change legs. Keep your chest up and look ahead: whoever looks at the feet soon leans over them. If you lose your balance, put your feet a little wider apart, as if on two rails.',
  videos: ['v912', 'v913', 'v914'],
}

/** By the slug of the card. */
const routines: Record<string, [name: string, description: string, exercises: Exercise[]][]> = {
  'full-body': [
    [
      'Upper Body',
      'Chest, back and arms. Rest a minute between the sets.',
      [
        {
          name: 'Push-ups',
          reps: '8-10',
          sets: 3,
          byWeek: true,
          description: 'Hands below the shoulders, back straight, elbows to a right angle.',
          videos: ['v902', 'v903'],
        },
        { name: 'Pull-ups', reps: 'AMRAP', byWeek: true, image: 'pullUps' },
        PLANK,
      ],
    ],
    [
      'Lower Body',
      'Legs and hips.',
      [LUNGES, { name: 'Squats', reps: 15, sets: 2, byWeek: true }, JUMPING_JACKS],
    ],
  ],
  core: [
    [
      'Front',
      'The muscles that sit-ups need.',
      [
        { name: 'Sit-ups', reps: 20, sets: 2, videos: ['v904'] },
        { name: 'Flutter Kicks', reps: 20, isRepsEach: true },
        PLANK,
      ],
    ],
    ['Sides', '', [{ name: 'Side Plank', exerciseType: 'hold', timeLimit: 30 }]],
  ],
  endurance: [
    [
      'Intervals',
      'Short and fast.',
      [
        JUMPING_JACKS,
        { name: 'Sprints', reps: 6 },
        { name: 'Walk', exerciseType: 'duration', duration: 5 },
      ],
    ],
  ],
  mobility: [['Hips and Shoulders', 'For days without a workout.', [LUNGES, PLANK]]],
}

/**
 * A card without routines adds nothing to the list.
 */
export default workoutCards.flatMap((card) =>
  (routines[card.slug] ?? []).map(([name, description, exercises], routine) => {
    // Starts with the card's slug, so two cards may have routines of the same name: 'full-body'
    // and 'Upper Body' give 'full-body-upper-body'.
    const slug = `${card.slug}-${slugOf(name)}`
    // The ids leave room for ten routines on a card and a hundred exercises in a routine; beyond
    // that they would run into their neighbours. On a card with id 1 the second routine is 11, and
    // its third exercise 1102. With byWeek the repetitions climb from '7-9' in week 1 to '13-15'
    // in week 7, beside the plain reps, which stay.
    return {
      id: card.id * 10 + routine,
      name,
      slug,
      description,
      workoutCard: card,
      workoutCardExercises: exercises.map(({ videos = [], image, byWeek, ...exercise }, index) => ({
        id: card.id * 1000 + routine * 100 + index,
        slug: `${slug}-${slugOf(exercise.name)}`,
        ...exercise,
        repsByWeek: byWeek
          ? Object.fromEntries(
              [1, 2, 3, 4, 5, 6, 7].map((week) => [week, { reps: `${6 + week}-${8 + week}` }]),
            )
          : null,
        image: image ? workout(image) : null,
        videoLinks: videos.map((id) => ({ url: `/videos/${id}` })),
      })),
    }
  }),
)
