/*
 * Reads and adds a user's attempts at the initial fitness test. Results are checked with the
 * `iftRequirement` schema of the CMS operations, so changing that schema also changes which
 * attempts can be read.
 */
import { get, post } from '#/core/api/backend'
import { iftRequirement } from '#/core/cms/operations/fitness'
import { all, listOf, nothing, recordOf, text } from '#/core/http/schemas'
import { encoded } from '#/core/http/url'

/** A finished initial fitness test. The career field is sent as `careerFieldGroup`. */
export const iftAttempt = recordOf(
  { createdAt: text, results: listOf(iftRequirement) },
  all(text, 'careerField', 'careerFieldGroup'),
)

export const fitness = {
  getIftAttempts: (userId: string) =>
    get(listOf(iftAttempt), encoded`/user/users/${userId}/iftAttempts`),
  // Yields no attempt; read the list again to get the stored one.
  createIftAttempts: (userId: string, attempt: object) =>
    post(nothing, encoded`/user/users/${userId}/iftAttempts`, attempt),
}
