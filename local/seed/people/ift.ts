/*
 * Stores a member's past attempts at one test, each as a copy of the test's steps with one result
 * added per step.
 */
import { ATTEMPT } from '../../backend/ift.ts'
import { records, timeKey } from '../../store/records.ts'
import ifts from '../content/ifts.ts'
import { at } from '../dates.ts'

/**
 * Matched by position to the test's requirements: a surplus result is dropped, a missing one
 * becomes undefined.
 */
type Results = (string | number)[]

/** What a member reached, step by step. */
const attempts: Record<string, [day: number, hour: number, results: Results][]> = {
  'user-dep': [
    [-21, 14, ['4', 0, '38', 0, '31', 0, 742]],
    [-9, 14, ['6', 0, 'skipped', 0, '35', 0, 690]],
    [-2, 13, ['7', 0, '47', 0, '41', 0, 655]],
    [-2, 18, ['8', 0, '51', 0, '40', 0, 618]],
  ],
}

export function plant(): void {
  const test = ifts[1]
  for (const [id, own] of Object.entries(attempts))
    for (const [day, hour, results] of own) {
      const createdAt = at(day, hour)
      // The key and createdAt come from the same moment.
      records.put(id, ATTEMPT + timeKey(Date.parse(createdAt)), {
        careerField: test?.careerField,
        careerPathType: test?.careerPath,
        createdAt,
        results: test?.requirements.map((step, index) => ({ ...step, results: results[index] })),
      })
    }
}
