import { isRecord } from '#/core/http/schemas'
import { DAILY_TASK_TYPES, type LeaderboardTask } from '#/leaderboard/records'

/** What the user has opened or done: a career's slug, or a record of a question, quiz, week or module. */
export type TaskTarget = string | Readonly<Record<string, string | number>> | undefined

const RESTRICTIONS = ['slug', 'id', 'name', 'slugs', 'ids', 'names'] as const
type Restriction = (typeof RESTRICTIONS)[number]

/** Whether a task's restriction of this name lets the target count; an empty one lets any. */
function isFalsyOrEqualsData(
  { data }: Pick<LeaderboardTask, 'data'>,
  key: Restriction,
  target: TaskTarget,
) {
  const restriction = data?.[key]
  if (Array.isArray(restriction)) return restriction.includes(target)
  const compared = isRecord(target) ? target[key] : target
  return !restriction || restriction === compared
}

/** Whether an open task counts this event, in the week that began on `weekStart`. */
export function filterUpdatedTasks(
  task: LeaderboardTask,
  type: string,
  target: TaskTarget,
  weekStart: string,
) {
  if (task.completionDate || task.type !== type) return false
  if (DAILY_TASK_TYPES.includes(type) && !task.sort.includes(weekStart)) return false
  if (!target) return true
  return (
    !task.taskData?.includes(target) &&
    RESTRICTIONS.every((key) => isFalsyOrEqualsData(task, key, target))
  )
}
