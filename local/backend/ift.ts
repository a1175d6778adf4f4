/*
 * Stores a user's fitness test attempts and lists them. An attempt gets a time-based key of its
 * own, so a new one joins the earlier ones.
 */
import { fields, filled, list, oneOf, unchecked } from '../server/check.ts'
import { get, post } from '../server/endpoint.ts'
import { records, timeKey } from '../store/records.ts'
import { self, selfOrRecruiter } from './callers.ts'

export const ATTEMPT = 'iftAttempt_'

/** Attempts of the initial fitness test. */
export const iftEndpoints = [
  get('/user/users/:id/iftAttempts', selfOrRecruiter, ({ path }) => records.list(path.id, ATTEMPT)),

  post(
    '/user/users/:id/iftAttempts',
    self,
    fields({
      careerFieldGroup: filled(),
      careerPathType: oneOf('Enlisted', 'Officer'),
      results: list(unchecked, 100),
    }),
    ({ path, body: { careerFieldGroup: careerField, ...attempt } }) => {
      const createdAt = new Date().toISOString()
      // The field arrives as careerFieldGroup and is stored as careerField; the other members keep
      // their names.
      records.put(path.id, ATTEMPT + timeKey(), { ...attempt, careerField, createdAt })
    },
  ),
]
