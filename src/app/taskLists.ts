import * as auth from '#/app/taskLists/auth'
import * as careers from '#/app/taskLists/careers'
import * as core from '#/app/taskLists/core'
import * as fitness from '#/app/taskLists/fitness'
import * as flights from '#/app/taskLists/flights'
import * as home from '#/app/taskLists/home'
import * as leaderboard from '#/app/taskLists/leaderboard'
import * as leads from '#/app/taskLists/leads'
import * as messaging from '#/app/taskLists/messaging'
import { ORDER, type TaskList, type TaskLists } from '#/app/taskLists/order'
import * as profile from '#/app/taskLists/profile'
import * as qrcodes from '#/app/taskLists/qrcodes'
import * as recruiters from '#/app/taskLists/recruiters'
import * as training from '#/app/taskLists/training'

const lists = {
  ...auth,
  ...careers,
  ...core,
  ...fitness,
  ...flights,
  ...home,
  ...leaderboard,
  ...leads,
  ...messaging,
  ...profile,
  ...qrcodes,
  ...recruiters,
  ...training,
}

type Misplaced = Exclude<keyof typeof lists, keyof TaskLists>

/** A list whose name is missing in `ORDER` does not compile. */
const byName: TaskLists & { [name in Misplaced]: never } = lists

/** Every task list, in the order in which they start. */
export const taskLists: readonly TaskList[] = ORDER.flatMap((name) => byName[name] ?? [])
