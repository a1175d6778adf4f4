/*
 * Tracks how far people have come towards goals, one record for each person and achievement. An
 * achievement has to begin before it can advance; until then, reading or advancing it answers 404.
 * Each step adds one, and the step that reaches the goal sets the completion date, after which the
 * record no longer changes.
 */
import { fields, filled, list, number, optional, unchecked } from '../server/check.ts'
import { get, post, put } from '../server/endpoint.ts'
import { HttpError } from '../server/HttpError.ts'
import { records } from '../store/records.ts'
import { mayView, signedIn } from './callers.ts'

interface Progress {
  achievementId: string
  progress: number
  goal: number
  completionDate?: string
  /** What has counted already: the same career or photo earns nothing twice. */
  counted: unknown[]
}

const ACHIEVEMENT = 'achievement_'

export const achievementEndpoints = [
  get('/achievements', signedIn, ({ caller, query }) => {
    // Without `userId` the list is the caller's own. The check throws, so it has to come before
    // the reading.
    const userId = query.get('userId') ?? caller.id
    mayView(caller, userId)
    return records.list<Progress>(userId, ACHIEVEMENT)
  }),

  // Begins those that the person has no record of yet.
  post(
    '/achievements',
    signedIn,
    list(fields({ name: filled(), goal: number(1) })),
    ({ caller, body }) =>
      body
        .filter(({ name }) => !records.get(caller.id, ACHIEVEMENT + name))
        .map(({ name, goal }) => begin(caller.id, name, goal)),
  ),

  get('/achievements/:name', signedIn, ({ caller, path }) => held(caller.id, path.name)),

  put(
    '/achievements/:name',
    signedIn,
    fields({ achievementData: optional(unchecked) }),
    ({ caller, path, body }) => advance(caller.id, path.name, body.achievementData),
  ),
]

/**
 * Starts from zero whatever was there, which is why the endpoint first drops names that already
 * have a record.
 */
export const begin = (userId: string, name: string, goal: number) =>
  records.put<Progress>(userId, ACHIEVEMENT + name, {
    achievementId: name,
    progress: 0,
    goal,
    counted: [],
  })

function held(userId: string, name: string) {
  const record = records.get<Progress>(userId, ACHIEVEMENT + name)
  if (!record) throw new HttpError(404, 'There is no such achievement')
  return record
}

/**
 * With a goal of 2, 'a' gives 1, 'a' again changes nothing, and 'b' gives 2 and completes it.
 * Without a thing, each call counts.
 */
export function advance(userId: string, name: string, thing?: unknown) {
  const record = held(userId, name)
  const known = thing !== undefined && record.counted.includes(thing)
  if (record.completionDate || known) return record
  const progress = record.progress + 1
  return records.put<Progress>(userId, record.sort, {
    ...record,
    progress,
    counted: thing === undefined ? record.counted : [...record.counted, thing],
    completionDate: progress >= record.goal ? new Date().toISOString() : undefined,
  })
}
