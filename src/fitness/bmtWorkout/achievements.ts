/*
 * Works out which workout card achievements a newly completed card may advance. An achievement
 * must be in the right category, still be open according to the user's records, and have its own
 * condition met by the recent completions. Nothing is stored or sent here.
 */
import { DAY, getDate } from '#/core/dates/dates'
import type { CardCompletion } from '#/fitness/bmtWorkout/slice'
import type { Achievement, UserAchievement } from '#/leaderboard/achievements/slice'

type Completed = {
  achievements: readonly Achievement[]
  /** The user's progress towards the achievements. */
  records: readonly UserAchievement[]
  /** The latest three, oldest first. The last one is the card that counts now. */
  completions: readonly CardCompletion[]
}

const FIRST = 'workout_first'

/** The achievements that a completed workout card may advance. */
export function cardAchievements({ achievements, records, completions }: Completed) {
  const all = achievements.filter(({ category }) => category === 'workoutCard')
  const open = new Set(
    records.flatMap(({ achievementId, goal = 0, progress = 0 }) =>
      achievementId && goal > progress ? [achievementId] : [],
    ),
  )
  const firstOfCard = `${FIRST}_${completions.at(-1)?.slug}_completed`
  // The first-time achievement of the card just completed is left out, because this very
  // completion can earn it.
  const otherFirsts = all.filter(
    ({ name }) => name.includes(FIRST) && name !== firstOfCard && open.has(name),
  )
  const applies: Record<string, boolean> = {
    workout_beginner: true,
    [firstOfCard]: true,
    workout_master: otherFirsts.length === 0,
    workout_fanatic: completions.length >= 3 && isWithinAWeek(completions),
  }
  return all.filter(({ name }) => open.has(name) && applies[name])
}

function isWithinAWeek(completions: readonly CardCompletion[]) {
  const times = completions.map(({ timeStamp }) => getDate(timeStamp).getTime())
  const [oldest = 0] = times
  // The end is exclusive: completions on days 14, 17 and 20 pass as 20 < 21, but a first one on
  // day 13 fails as 20 < 20.
  return times.every((time) => time >= oldest && time < oldest + 7 * DAY)
}
