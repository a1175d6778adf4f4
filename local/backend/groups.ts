/*
 * Reads and writes the groups of a user's profile data, each stored as one record. The group's
 * name selects the check for a write, and the caller's relation to the owner narrows it: others
 * reach only the training group and change only its start date. A write is merged into what is
 * held, so members that are not sent keep their values.
 */
import {
  type Check,
  fields,
  flag,
  list,
  nullable,
  number,
  optional,
  text,
  unchecked,
} from '../server/check.ts'
import { get, put } from '../server/endpoint.ts'
import { HttpError } from '../server/HttpError.ts'
import { records } from '../store/records.ts'
import { type Caller, self, selfOrRecruiter } from './callers.ts'
import { changedPlan } from './workoutPlan.ts'

/** A history grows for years. */
const MOST_ENTRIES = 20_000

/**
 * Missing leaves the held value alone, while null overwrites it.
 */
const date = optional(nullable(number()))
const score = optional(nullable(number(0, 99)))
const answer = optional(nullable(flag))
const choice = optional(nullable(text()))

/** Pounds, as a number or as typed. */
const weight: Check<string | number> = (value, name) =>
  typeof value === 'string' ? text(10)(value, name) : number(0, 2000)(value, name)

/** The groups of a profile's data and their members. A write changes only what it carries. */
const GROUPS: Record<string, Check<object>> = {
  assessment: fields({
    dateOfBirth: date,
    height: optional(nullable(number(0, 120))),
    weight: optional(nullable(weight)),
    maritalStatus: choice,
    dependents: optional(nullable(number(0, 20))),
    citizenship: choice,
    school: choice,
    degree: choice,
    specialty: choice,
    graduationDate: date,
    gpa: choice,
    priorMilitary: answer,
  }),
  zodavavavi: fields({
    relocate: answer,
    wantsInsurance: answer,
    partTime: answer,
    fullTime: answer,
  }),
  training: fields({
    trainingStartDate: date,
    availabilityDate: date,
    qtScore: score,
    mechanicalScore: score,
    adminScore: score,
    generalScore: score,
    engineeringScore: score,
    weightLog: optional(list(unchecked, MOST_ENTRIES)),
    ptHistory: optional(list(unchecked, MOST_ENTRIES)),
    packingList: optional(list(text())),
    financeList: optional(list(text())),
  }),
}

/**
 * Engagement is not one of the GROUPS, so the general route would answer it with 404; it counts
 * uses and needs its own.
 */
export const groupEndpoints = [
  put('/user/users/:id/info/engagement', self, fields({ type: text() }), ({ caller, body }) => {
    const counts = records.get<Record<string, number>>(caller.id, 'engagement')
    // With no record yet the spread adds nothing and the count starts from 0, so the first report
    // of a type stores 1 and the third stores 3.
    records.put(caller.id, 'engagement', { ...counts, [body.type]: (counts?.[body.type] ?? 0) + 1 })
  }),

  get('/user/users/:id/info/:group', selfOrRecruiter, ({ caller, path }) => {
    // Called for its refusals only: 404 for an unknown group, 403 for another user's.
    checkOf(caller, path)
    const group = readGroup(path.id, path.group)
    // Training alone answers 404 when nothing is held; other groups give an empty object.
    if (!group && path.group === 'training') throw new HttpError(404, 'There is no training record')
    return group ?? {}
  }),

  put('/user/users/:id/info/:group', selfOrRecruiter, unchecked, ({ caller, path, body }) => {
    const held = readGroup(path.id, path.group)
    // Plan changes are taken from the owner only, so what a recruiter sends passes through the
    // start date check alone.
    const isOwnTraining = path.group === 'training' && caller.id === path.id
    // The plan is spread last, so its members win over checked ones of the same name.
    const change = {
      ...checkOf(caller, path)(body, 'The body'),
      ...(isOwnTraining ? changedPlan(held ?? {}, body) : {}),
    }
    // A body that has members of which none was taken is an error, but an empty body is not.
    // Object() lets a null body be counted as having none.
    if (Object.keys(change).length === 0 && Object.keys(Object(body)).length > 0) {
      throw new HttpError(400, `The ${path.group} group has no such member`)
    }
    return writeGroup(path.id, path.group, { ...held, ...change })
  }),
]

/** All that a recruiter may change of a member's data. */
const startDate = fields({ trainingStartDate: date })

function checkOf(caller: Caller, { id, group }: { id: string; group: string }): Check<object> {
  // Looking for own members keeps a path such as "constructor" from finding an inherited property.
  const check = Object.hasOwn(GROUPS, group) ? GROUPS[group] : undefined
  if (!check) throw new HttpError(404, `There is no group ${group}`)
  // Owners get the full check of the group. Anybody else is left with the start date, and only for
  // training.
  if (caller.id === id) return check
  if (group !== 'training') throw new HttpError(403, 'This record belongs to another user')
  return startDate
}

export function readGroup(owner: string, group: string): object | null {
  // The group sits under value, apart from the keys that the store adds to a record.
  return records.get<{ value: object }>(owner, `info_${group}`)?.value ?? null
}

/**
 * Replaces the whole group, so callers must merge in what they want to keep.
 */
export function writeGroup(owner: string, group: string, value: object): object {
  records.put(owner, `info_${group}`, { value })
  return value
}
