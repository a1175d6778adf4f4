/*
 * Stores a recruiter's education and service history as one record and returns it in two nested
 * groups. The flat shape that is posted is also the stored one; only reading rearranges it.
 */
import { fields, list, nullable, optional, text } from '../server/check.ts'
import { get, post } from '../server/endpoint.ts'
import { HttpError } from '../server/HttpError.ts'
import { records } from '../store/records.ts'
import { self, viewer } from './callers.ts'

/**
 * Builds the check for one list, which may be null. In an entry each named member may be missing,
 * null or a text, with 400 passed as its limit.
 */
const entries = (...names: string[]) =>
  nullable(
    list(
      fields(Object.fromEntries(names.map((name) => [name, optional(nullable(text(400)))]))),
      100,
    ),
  )

/** A recruiter's history: four lists, each kept as it was sent. */
const history = fields({
  civilianEducation: entries('degree', 'school', 'typeOfDegree', 'graduationDate', 'notes'),
  militaryEducation: entries('school', 'location', 'completionDate', 'notes'),
  militaryServiceExperience: entries('dutyTitle', 'dutyStation', 'vdsc', 'startDate', 'endDate'),
  militaryServiceRank: entries('rank', 'date'),
})

/**
 * Derived from the check, so a changed field changes the type with it.
 */
export type History = ReturnType<typeof history>

export const experienceEndpoints = [
  get('/user/users/:id/recruiterExperience', viewer, ({ path }) => {
    // There is one record per user under a fixed key, so all four lists are posted together.
    const held = records.get<History>(path.id, 'experience')
    if (!held) throw new HttpError(404, 'There is no history')
    return {
      educationHistory: { civilian: held.civilianEducation, military: held.militaryEducation },
      militaryService: {
        experience: held.militaryServiceExperience,
        rank: held.militaryServiceRank,
      },
    }
  }),

  post('/user/users/:id/recruiterExperience', self, history, ({ path, body }) =>
    records.put(path.id, 'experience', body),
  ),
]
