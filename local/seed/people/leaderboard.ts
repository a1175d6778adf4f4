import { begin } from '../../backend/achievements.ts'
import { records } from '../../store/records.ts'
import { at } from '../dates.ts'

/** How often, and how often it takes. */
type Achievements = Record<string, [progress: number, goal: number]>

const achievements: Record<string, Achievements> = {
  'user-general': { login: [2, 5], share_app: [0, 3] },
  'user-dep': { login: [5, 5], star_student: [1, 3], workout_beginner: [0, 4] },
  'user-recruiter': { login: [5, 5], share_career: [3, 3], first_connection: [1, 1] },
  'user-student': { login: [1, 5] },
  'user-manager': { login: [5, 5] },
  'user-instructor': { login: [4, 5] },
  'user-unit': { login: [3, 5] },
}

export function plant(): void {
  for (const [id, own] of Object.entries(achievements))
    for (const [name, [progress, goal]] of Object.entries(own)) {
      const achievement = begin(id, name, goal)
      const completionDate = progress >= goal ? at(-2) : undefined
      records.put(id, achievement.sort, { ...achievement, progress, completionDate })
    }
}
