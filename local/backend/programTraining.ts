/*
 * Keeps one record per member with the trainings completed and their finished items. A post is
 * merged into the stored status of the same type, and then the whole list is written back.
 */
import { fields, list, number, optional, text } from '../server/check.ts'
import { get, post } from '../server/endpoint.ts'
import { records } from '../store/records.ts'
import { self } from './callers.ts'

interface Status {
  sort: string
  completed?: number
  programTrainingItems: { id: string; completed: number }[]
}

const PATH = '/user/users/:id/programTraining'
const KIND = 'programTraining'

const statusesOf = (id: string) => records.get<{ statuses: Status[] }>(id, KIND)?.statuses ?? []

const completion = fields({
  type: text(50),
  completed: optional(number()),
  programTrainingItems: optional(list(fields({ id: text(50), completed: number() }), 50)),
})

/** Which required trainings a member has completed, and which parts of them. */
export const programTrainingEndpoints = [
  get(PATH, self, ({ caller }) => statusesOf(caller.id)),

  post(PATH, self, completion, ({ caller, body: { type, completed, programTrainingItems } }) => {
    const sort = `${KIND}_${type}`
    const statuses = statusesOf(caller.id)
    const before = statuses.find((status) => status.sort === sort)
    const sent = programTrainingItems ?? []
    // A sent item replaces the stored one with its id, and the others stay: stored a and b with
    // sent b and c give a, the new b, and c.
    const kept = before?.programTrainingItems.filter(({ id }) => !sent.some((one) => one.id === id))
    const status = {
      sort,
      completed: completed ?? before?.completed,
      programTrainingItems: [...(kept ?? []), ...sent],
    }
    // Compares by identity, which works because `before` comes from this very array. A first post
    // removes nothing; a later one moves its status to the end.
    const others = statuses.filter((each) => each !== before)
    records.put(caller.id, KIND, { statuses: [...others, status] })
    return status
  }),
]
