export interface WorkoutCard {
  id: number | string
  name: string
  slug: string
  image?: { url: string } | null
  /** There once the plans are loaded. */
  workoutCardSubcategories?: readonly WorkoutCardSubcategory[]
}

export interface WorkoutCardSubcategory {
  id: number | string
  name: string
  slug: string
  description?: string | null
  workoutCard?: Pick<WorkoutCard, 'id' | 'name' | 'slug'> | null
  workoutCardExercises?: readonly WorkoutCardExercise[]
}

export interface WorkoutCardExercise {
  id: number | string
  name: string
  slug: string
  sets?: number | null
}

export interface FitnessPlan {
  id: number | string
  title: string
  difficulty?: string | null
  description?: string | null
  image?: { url: string } | null
  /** "ift" opens the initial fitness test. */
  routeSlug?: string | null
  /** One of these two has entries. */
  fitnessWeeks?: readonly { title: string }[]
  workoutCards?: readonly WorkoutCard[]
}
