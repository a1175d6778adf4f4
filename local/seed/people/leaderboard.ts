/*
 * Plants achievement progress for the demo people and a league that has been running since last
 * week. Filler members are entered tier by tier under one running number, from which their names,
 * diligence, squadrons and recruiters are computed, so each run yields the same crowd. Two known
 * members then join with finished tasks.
 */
import { begin } from '../../backend/achievements.ts'
import { complete, enter, TIERS, tasksOf, thisWeek, weekAfter } from '../../backend/league.ts'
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

const FIRST_NAMES =
  'Ava Liam Noor Mateo Zoe Ethan Priya Marcus Elena Kofi Hana Dylan Rosa Felix Imani Jonas Mei Tariq Clara Owen'
const LAST_NAMES =
  'Bennett Okafor Rivera Lindqvist Chen Marsh Dubois Haddad Novak Pereira Quinn Sato Vega Walsh Abara'
const SQUADRONS = ['301st Recruiting', '318th Recruiting', '', '337th Recruiting']

/** How many members besides the demo people each league begins with. */
const SIZES: Record<(typeof TIERS)[number], number> = {
  bronze: 52,
  silver: 47,
  gold: 24,
  platinum: 11,
  diamond: 4,
}

/** Some hundred members who have competed since last week, the recruiter's own recruits among them. */
function plantLeagues(lastWeek: string) {
  const [first, last] = [FIRST_NAMES.split(' '), LAST_NAMES.split(' ')]
  let count = 0
  for (const tier of TIERS) {
    for (let place = 0; place < SIZES[tier]; place++) {
      // The number runs on across the tiers, so ids stay unique. Without the round, 60 would
      // repeat the name of 0, as both 20 first and 15 last names divide it. In round 3 it takes
      // last name (60 + 9) % 15 = 9 instead.
      const number = count++
      // No name comes twice.
      const round = Math.floor(number / first.length)
      // Diligence runs from 0.15 to 0.74: number 2 gets 0.15 + (74 % 60) / 100 = 0.29.
      enter(`member-${number}`, {
        tier,
        since: lastWeek,
        diligence: 0.15 + ((number * 37) % 60) / 100,
        name: [first[number % first.length] ?? '', last[(number + 3 * round) % last.length] ?? ''],
        squadronName: SQUADRONS[number % SQUADRONS.length],
        recruiterId: number % 15 === 4 ? 'user-recruiter' : `recruiter-${number % 11}`,
      })
    }
  }
}

/**
 * Completes the first tasks of each list at their full goal; the week must be a plain date, since
 * a time is appended to it.
 */
function plantTasks(userId: string, week: string, daily: number, weekly: number) {
  const tasks = tasksOf(userId, week)
  for (const { taskId, goal } of [...tasks.daily.slice(0, daily), ...tasks.weekly.slice(0, weekly)])
    complete(userId, taskId, goal, `${week}T18:00:00.000Z`)
}

export function plant(): void {
  for (const [id, own] of Object.entries(achievements))
    for (const [name, [progress, goal]] of Object.entries(own)) {
      const achievement = begin(id, name, goal)
      const completionDate = progress >= goal ? at(-2) : undefined
      records.put(id, achievement.sort, { ...achievement, progress, completionDate })
    }

  const lastWeek = weekAfter(thisWeek(), -1)
  plantLeagues(lastWeek)
  enter('user-dep', { tier: 'silver', since: lastWeek })
  enter('user-lena', { tier: 'bronze', since: lastWeek })
  plantTasks('user-dep', lastWeek, 5, 6)
  plantTasks('user-lena', lastWeek, 1, 2)
  // Takes the second weekly task of the current week, if there is one.
  const [, career] = tasksOf('user-dep', thisWeek()).weekly
  if (career) complete('user-dep', career.taskId, career.goal, new Date().toISOString())
}
