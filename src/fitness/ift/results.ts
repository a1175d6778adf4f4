import { twoDigits } from '#/fitness/clocks/digits'
import type { IftRequirement } from '#/fitness/ift/records'

const minutesAndSeconds = (seconds: number) =>
  `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`

/** NaN without a result and for "skipped". Results that the user typed are texts. */
const numberOf = (results: IftRequirement['results']) =>
  results === '' || results === undefined ? Number.NaN : Number(results)

/** Undefined for steps that are still to be done, and for rests. */
export function hasPassed({
  qualificationType,
  qualificationValue,
  durationInSeconds,
  results,
}: IftRequirement): boolean | undefined {
  if (results === undefined || !qualificationType) return undefined
  if (qualificationType === 'passFail') return results === 'passed'
  return qualificationType === 'totalRepetitions'
    ? numberOf(results) >= (qualificationValue ?? 0)
    : numberOf(results) <= (durationInSeconds ?? 0)
}

/** The targets and results of a step, by their names. */
export function columnsOf({
  qualificationType,
  qualificationValue,
  durationInSeconds,
  results,
}: IftRequirement): [name: string, value: string | number][] {
  const reps: [string, number] = ['Reps', qualificationValue ?? 0]
  const limit: [string, string] = ['Time Limit', minutesAndSeconds(durationInSeconds ?? 0)]
  if (qualificationType === 'passFail') return []
  if (results === undefined)
    return qualificationType === 'totalRepetitions' ? [reps, limit] : [limit]
  if (!qualificationType) return []
  if (qualificationType === 'totalRepetitions') return [reps, ['Your Reps', results]]
  const seconds = numberOf(results)
  return [limit, ['Your Time', Number.isNaN(seconds) ? results : minutesAndSeconds(seconds)]]
}
