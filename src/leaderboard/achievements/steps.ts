import type { Achievement } from '#/leaderboard/achievements/slice'

interface Step {
  goal: number
  description?: string
}

/**
 * The steps towards an achievement that have been reached, and before them the next one. The last step
 * is the achievement itself.
 */
export function stepsOf({ subGoals = [], goal, description }: Achievement, progress: number) {
  const reached = subGoals.filter((step) => step.goal <= progress)
  const next: Step = subGoals[reached.length] ?? { goal, description }
  return [...reached, next].reverse().map((step) => ({
    description: step.description,
    goal: step.goal,
    isReached: progress >= step.goal,
  }))
}
