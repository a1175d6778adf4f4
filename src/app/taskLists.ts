import { authTaskLists } from '#/app/taskLists/auth'
import { careerTaskLists } from '#/app/taskLists/careers'
import { coreTaskLists } from '#/app/taskLists/core'
import { fitnessTaskLists } from '#/app/taskLists/fitness'
import { flightTaskLists } from '#/app/taskLists/flights'
import { homeTaskLists } from '#/app/taskLists/home'
import { leaderboardTaskLists } from '#/app/taskLists/leaderboard'
import { leadTaskLists } from '#/app/taskLists/leads'
import { messagingTaskLists } from '#/app/taskLists/messaging'
import { ORDER, type TaskList, type TaskLists } from '#/app/taskLists/order'
import { profileTaskLists } from '#/app/taskLists/profile'
import { qrCodeTaskLists } from '#/app/taskLists/qrcodes'
import { recruiterTaskLists } from '#/app/taskLists/recruiters'
import { trainingTaskLists } from '#/app/taskLists/training'

const byName: TaskLists = {
  ...authTaskLists,
  ...careerTaskLists,
  ...coreTaskLists,
  ...fitnessTaskLists,
  ...flightTaskLists,
  ...homeTaskLists,
  ...leaderboardTaskLists,
  ...leadTaskLists,
  ...messagingTaskLists,
  ...profileTaskLists,
  ...qrCodeTaskLists,
  ...recruiterTaskLists,
  ...trainingTaskLists,
}

/** Every task list, in the order in which they start. */
export const taskLists: readonly TaskList[] = ORDER.flatMap((name) => byName[name] ?? [])
