import { records } from '../store/records.ts'
import { accounts } from './accounts.ts'
import { CONNECTION, type Connection, otherIn } from './connected.ts'

export const TIERS = ['bronze', 'silver', 'gold', 'platinum', 'diamond'] as const
type Tier = (typeof TIERS)[number]

/** A week's league: the first ten move up, those after the fortieth down. */
const RISING = 10
const STAYING = 40

/** Someone who competes. Those without an account do their tasks by themselves. */
export interface Member {
  /** The league of the first week, and the Sunday on which that began. */
  tier: Tier
  since: string
  /** The share of the tasks that a member without an account does. */
  diligence?: number
  name?: [first: string, last: string]
  squadronName?: string
  recruiterId?: string
}

export interface Task {
  taskId: string
  id: string
  type: string
  sort: string
  description: string
  value: number
  goal: number
  progress: number
  completionDate?: string
  /** Which careers, quizzes or weeks count; any, when absent. */
  data?: Record<string, unknown>
  /** What has counted already. */
  taskData?: unknown[]
}

export const MEMBER = 'member_'
const LEAGUE = 'league'

/** How far the league's clock is ahead of the machine's, in ms: tests let a week end. */
let ahead = 0
export const setLeagueClock = (now?: string) => {
  ahead = now ? Date.parse(now) - Date.now() : 0
}
const leagueNow = () => new Date(Date.now() + ahead)

// Weeks run from Sunday to Saturday on this machine's clock, which is also that of the phones in its
// network. They are known by the date of their Sunday.

const pad = (part: number) => String(part).padStart(2, '0')
const dayOf = (date: Date) =>
  `${date.getFullYear()}-${pad(date.getMonth() + 1)}-${pad(date.getDate())}`
const plusDays = (day: string, days: number) => {
  const [year = 0, month = 1, date = 1] = day.split('-').map(Number)
  return new Date(year, month - 1, date + days)
}

export const weekOf = (date: Date) => dayOf(plusDays(dayOf(date), -date.getDay()))
export const weekAfter = (week: string, weeks = 1) => dayOf(plusDays(week, 7 * weeks))
export const thisWeek = () => weekOf(leagueNow())

const weeklyTasks: Pick<Task, 'type' | 'description' | 'value' | 'goal' | 'data'>[] = [
  { type: 'xCareers', description: 'Read about three careers', value: 30, goal: 3 },
  {
    type: 'particularCareer',
    description: 'Read about two careers around aircraft',
    value: 20,
    goal: 2,
    data: { slugs: ['flight-engineer', 'air-traffic-control', 'loadmaster', 'boom-operator'] },
  },
  { type: 'quizzes', description: 'Finish two quizzes', value: 40, goal: 2 },
  {
    type: 'takeXQuiz',
    description: 'Take this quiz twice',
    value: 30,
    goal: 2,
    data: { slug: 'coreValues', name: 'Core Values' },
  },
  { type: 'queueCards', description: 'Learn two sets of flash cards', value: 40, goal: 2 },
  { type: 'particularFAQ', description: 'Read two answers', value: 10, goal: 2 },
  {
    type: 'weekXBmt',
    description: 'See what happens in this week',
    value: 10,
    goal: 1,
    data: { slug: 5, name: 'Week 4' },
  },
  {
    type: 'moduleXOTS',
    description: 'Look into officer training',
    value: 10,
    goal: 1,
    data: { slug: 1, name: 'Development' },
  },
  { type: 'exploreBrennick', description: 'Visit three places at the base', value: 15, goal: 3 },
  { type: 'sharePhoto', description: 'Share two photos of a flight', value: 20, goal: 2 },
  { type: 'playGame', description: 'Play two games', value: 15, goal: 2 },
]

const WEEKDAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday']

/** The tasks that everybody gets in a week. */
function newTasks(week: string): { daily: Task[]; weekly: Task[] } {
  const daily = WEEKDAYS.map((name, at) => {
    const id = dayOf(plusDays(week, at))
    const description = `Finish a workout on ${name}`
    const work = { type: 'dailyworkout', description, value: 10, goal: 1 }
    return { taskId: `daily-${id}`, id, sort: `daily_${week}_${at}`, progress: 0, ...work }
  })
  const weekly = weeklyTasks.map((task, at) => {
    const taskId = `weekly-${week}-${at}`
    return { taskId, id: taskId, sort: `weekly_${week}_${pad(at)}`, progress: 0, ...task }
  })
  return { daily, weekly }
}

type Progress = Pick<Task, 'progress' | 'completionDate' | 'taskData'>
const TASK = 'task_'

export function tasksOf(userId: string, week: string) {
  const begun = new Map(
    records.list<Progress>(userId, TASK).map(({ sort, id: _, ...made }) => [sort, made]),
  )
  const withProgress = (task: Task): Task => ({ ...task, ...begun.get(TASK + task.taskId) })
  const { daily, weekly } = newTasks(week)
  return { daily: daily.map(withProgress), weekly: weekly.map(withProgress) }
}

/** Counts one more thing, unless it counted already or is another day's; gives the changed task. */
export function advance(userId: string, taskId: string, thing?: unknown, now = leagueNow()) {
  const { daily, weekly } = tasksOf(userId, weekOf(now))
  const task = [...daily, ...weekly].find((each) => each.taskId === taskId)
  if (!task) return null
  const isDaily = daily.includes(task)
  const { taskData = [], goal, completionDate } = task
  const hasCounted = typeof thing === 'string' && taskData.includes(thing)
  if (completionDate || hasCounted || (isDaily && task.id !== dayOf(now))) return {}
  const progress = task.progress + 1
  const made: Progress = {
    progress,
    taskData: thing === undefined ? taskData : [...taskData, thing],
    completionDate: progress >= goal ? now.toISOString() : undefined,
  }
  records.put<Progress>(userId, TASK + taskId, made)
  return { [isDaily ? 'daily' : 'weekly']: { ...task, ...made } }
}

/** The same number from 0 to 1 for the same text. */
function chance(text: string): number {
  let hash = 2166136261
  for (let at = 0; at < text.length; at++) {
    hash = Math.imul(hash ^ text.charCodeAt(at), 16777619)
  }
  // Texts that differ in their last letters alone would else come close to each other.
  hash = Math.imul(hash ^ (hash >>> 16), 0x85ebca6b)
  hash = Math.imul(hash ^ (hash >>> 13), 0xc2b2ae35)
  return ((hash ^ (hash >>> 16)) >>> 0) / 2 ** 32
}

/** The points of the tasks that a member has completed in a week by now. */
function pointsOf(userId: string, { diligence }: Member, week: string, now: Date): number {
  const { daily, weekly } = diligence === undefined ? tasksOf(userId, week) : newTasks(week)
  const start = plusDays(week, 0).getTime()
  const length = plusDays(week, 7).getTime() - start
  const isComplete = ({ taskId, completionDate }: Task) => {
    if (diligence === undefined) return Boolean(completionDate)
    const moment = chance(`${userId} ${taskId}`) / diligence
    return moment < 1 && start + moment * length <= now.getTime()
  }
  return [...daily, ...weekly].filter(isComplete).reduce((sum, { value }) => sum + value, 0)
}

interface Standing {
  id: string
  firstName: string
  lastName: string
  squadronName: string
  value: number
  tier: Tier
  recruiterId?: string
}

function describe(id: string, member: Member, tier: Tier, value: number): Standing {
  const user = accounts.get(id)?.user
  const [firstName = '', lastName = ''] = member.name ?? [user?.firstName, user?.lastName]
  const squadronName = member.squadronName ?? user?.squadronName ?? ''
  const recruiterId = member.recruiterId ?? recruiterOf(id)
  return { id, firstName, lastName, squadronName, value, tier, recruiterId }
}

function recruiterOf(id: string): string | undefined {
  const connection = records
    .list<Connection>(id, CONNECTION)
    .find(
      ({ relationshipType, status }) =>
        relationshipType === 'DEP_TO_RECRUITER' && status === 'accepted',
    )
  return connection && otherIn(connection)
}

const byPoints = (a: Standing, b: Standing) =>
  b.value - a.value || `${a.lastName} ${a.firstName}`.localeCompare(`${b.lastName} ${b.firstName}`)

/** Everybody who competed in a week, the first first. Leagues follow from the weeks before. */
export function standingsOf(week: string, now = leagueNow()): Standing[] {
  const members = records
    .list<Member>(LEAGUE, MEMBER)
    .map(({ sort, ...member }) => ({ userId: sort.slice(MEMBER.length), member }))
  const tiers = new Map<string, Tier>()
  const [first = week] = [week, ...members.map(({ member }) => member.since)].sort()
  for (let at = first; ; at = weekAfter(at)) {
    const standings = members
      .filter(({ member }) => member.since <= at)
      .map(({ userId, member }) =>
        describe(
          userId,
          member,
          tiers.get(userId) ?? member.tier,
          pointsOf(userId, member, at, now),
        ),
      )
      .sort(byPoints)
    if (at >= week) return standings
    for (const tier of TIERS) {
      const league = standings.filter((standing) => standing.tier === tier)
      const rank = TIERS.indexOf(tier)
      for (const [place, { id }] of league.entries()) {
        const move = place < RISING ? 1 : place >= STAYING ? -1 : 0
        tiers.set(id, TIERS[rank + move] ?? tier)
      }
    }
  }
}

/** Members who wait for training compete from the next week on, once they have a recruiter. */
export function join(userId: string): void {
  const isMember = records.get(LEAGUE, MEMBER + userId)
  const waits = accounts.get(userId)?.user.roles.includes('dep')
  if (isMember || !waits || !recruiterOf(userId)) return
  enter(userId, { tier: 'bronze', since: weekAfter(thisWeek()) })
}

export const enter = (userId: string, member: Member) =>
  records.put<Member>(LEAGUE, MEMBER + userId, member)

export const complete = (userId: string, taskId: string, progress: number, date?: string) =>
  records.put<Progress>(userId, TASK + taskId, { progress, completionDate: date })
