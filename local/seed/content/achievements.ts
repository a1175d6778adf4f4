/*
 * Defines the achievements and brings them into the shape in which they are served. The seeds
 * leave out what is usual, and the mapping at the end fills in defaults, a number, a picture and
 * three flags for the audiences. The small helpers `share` and `career` supply category and
 * details together, so that the two fit each other.
 */
import { award } from '../media.ts'

type Audience = 'Recruiter' | 'Atp' | 'General'

/**
 * The short form in which achievements are written down here. `for` and `medal` steer the mapping
 * below and do not appear in its result.
 */
interface Seed {
  /**
   * Also chooses the picture unless `medal` is set, so a new name needs either a picture of that
   * name or a medal.
   */
  name: string
  displayName: string
  description: string
  /**
   * This need not be the number in the description: "Complete three workouts within a week" has
   * the goal 1, since the whole week counts as one.
   */
  goal: number
  /** All, when absent. */
  for?: Audience[]
  /** The picture, when it is not named like the achievement. */
  medal?: string
  /**
   * Stages on the way, with goals below the final one: ten shared photos have stages at 1 and 5.
   */
  subGoals?: { goal: number; description: string; iconUrl?: string }[]
  category?: string
  /**
   * Its shape depends on the category: a content type for sharing, slugs and subcategories for
   * careers, and null when absent.
   */
  details?: object
}

const MEMBERS: Audience[] = ['Atp']
/**
 * Leaves out recruiters, while an achievement without `for` includes them.
 */
const APPLICANTS: Audience[] = ['Atp', 'General']

/**
 * Meant to be spread into a seed: `share('APP')` sets the category "share" and `{
 * shareContentType: 'APP' }` as details.
 */
const share = (shareContentType: string) => ({ category: 'share', details: { shareContentType } })
/**
 * Takes one or more subcategories, as "Computers" and "Electronics" for the technical careers. The
 * list of slugs stays empty, so the careers are described by subcategory alone.
 */
const career = (...subCategories: string[]) => ({
  category: 'career',
  details: { slugs: [], subCategories },
})

/**
 * The position decides the id, so a seed put in the middle or moved renumbers those after it.
 * Adding at the end leaves the existing ids as they are.
 */
const achievements: Seed[] = [
  {
    name: 'login',
    displayName: 'Regular',
    description: 'Sign in five times',
    goal: 5,
    subGoals: [{ goal: 2, description: 'Come back once', iconUrl: award('login').url }],
  },
  {
    name: 'share_app',
    displayName: 'Word of Mouth',
    description: 'Share Vantor with three people',
    goal: 3,
    ...share('APP'),
  },
  {
    name: 'share_career',
    displayName: 'Career Scout',
    description: 'Share three careers',
    goal: 3,
    ...share('CAREER'),
  },
  {
    name: 'star_student',
    displayName: 'Star Student',
    description: 'Finish three quizzes',
    goal: 3,
    for: MEMBERS,
    subGoals: [{ goal: 1, description: 'Finish your first quiz' }],
    category: 'quiz',
  },
  {
    name: 'workout_beginner',
    displayName: 'Warmed Up',
    description: 'Complete four beginner workouts',
    goal: 4,
    for: MEMBERS,
    category: 'workoutCard',
  },
  {
    name: 'career_aviation',
    displayName: 'Head in the Clouds',
    description: 'Read about four careers around aircraft',
    goal: 4,
    for: APPLICANTS,
    ...career('Aviation'),
  },
  {
    name: 'first_connection',
    displayName: 'First Contact',
    description: 'Connect with a member',
    goal: 1,
    for: ['Recruiter'],
  },
  {
    name: 'share_event',
    displayName: 'Good Company',
    description: 'Share two events',
    goal: 2,
    ...share('EVENT'),
  },
  {
    name: 'share_photo',
    displayName: 'Proud Family',
    description: 'Share ten photos of a training flight',
    goal: 10,
    for: APPLICANTS,
    subGoals: [
      { goal: 1, description: 'Share your first photo' },
      { goal: 5, description: 'Share five photos' },
    ],
    ...share('BMT_PHOTO'),
  },
  {
    name: 'workout_fanatic',
    displayName: 'On a Run',
    description: 'Complete three workouts within a week',
    goal: 1,
    for: MEMBERS,
    category: 'workoutCard',
  },
  {
    name: 'workout_first_full-body_completed',
    displayName: 'Head to Toe',
    description: 'Complete the full body workout',
    goal: 1,
    for: MEMBERS,
    category: 'workoutCard',
    medal: 'workout_beginner',
  },
  {
    name: 'workout_first_core_completed',
    displayName: 'Strong Core',
    description: 'Complete the core workout',
    goal: 1,
    for: MEMBERS,
    category: 'workoutCard',
    medal: 'workout_beginner',
  },
  {
    name: 'workout_first_endurance_completed',
    displayName: 'Long Breath',
    description: 'Complete the endurance workout',
    goal: 1,
    for: MEMBERS,
    category: 'workoutCard',
    medal: 'workout_fanatic',
  },
  {
    name: 'workout_first_mobility_completed',
    displayName: 'Flexible',
    description: 'Complete the mobility workout',
    goal: 1,
    for: MEMBERS,
    category: 'workoutCard',
    medal: 'workout_beginner',
  },
  {
    name: 'workout_master',
    displayName: 'All-Rounder',
    description: 'Complete every workout card once',
    goal: 1,
    for: MEMBERS,
    category: 'workoutCard',
  },
  {
    name: 'career_technology',
    displayName: 'Under Power',
    description: 'Read about three technical careers',
    goal: 3,
    for: APPLICANTS,
    ...career('Computers', 'Electronics'),
  },
]

/**
 * `for` is a reserved word and cannot name a variable, hence `audiences`. Taking it and `medal`
 * out here keeps both from the spread below.
 */
export default achievements.map(({ for: audiences, medal, ...achievement }, at) => {
  // No list means everybody. `['Recruiter']` gives true for recruiters and false for the other two
  // flags.
  const isFor = (audience: Audience) => !audiences || audiences.includes(audience)
  // The order matters: the defaults stand before the spread so that a seed can replace them, while
  // id, icon and flags stand after it and are always computed.
  return {
    subGoals: [],
    category: 'general',
    details: null,
    ...achievement,
    id: at + 1,
    icon: award(medal ?? achievement.name),
    audienceRecruiter: isFor('Recruiter'),
    audienceAtp: isFor('Atp'),
    audienceGeneral: isFor('General'),
  }
})
