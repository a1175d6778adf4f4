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

const features = [
  auth,
  careers,
  core,
  fitness,
  flights,
  home,
  leaderboard,
  leads,
  messaging,
  profile,
  qrcodes,
  recruiters,
  training,
] as const

type NamesOf<Feature> = Feature extends unknown ? keyof Feature : never
type Names = NamesOf<(typeof features)[number]>
type Misplaced = Exclude<Names, keyof TaskLists>
type Missing = Exclude<keyof TaskLists, Names>

/** A list whose name is missing in `ORDER` does not compile, nor does a name without a list. */
const tables: [Missing] extends [never]
  ? readonly (TaskLists & { [name in Misplaced]?: never })[]
  : { missing: Missing } = features

/**
 * Every task list, in the order in which they start. Phones run the modules of a list when it is read
 * here, so that its reader can pause in between.
 */
export function* taskLists(): Iterable<TaskList> {
  for (const name of ORDER) {
    const lists = tables.find((table) => name in table)?.[name]
    if (lists) yield* [lists].flat()
  }
}
