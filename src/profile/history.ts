import { toLocalDayText, toUtcDayText } from '#/profile/days'
import { historyFields } from '#/profile/profileForm'
import type { RecruiterExperience } from '#/profile/records'

const days = ['graduationDate', 'completionDate', 'startDate', 'endDate', 'date']

/** Converts the dates in all four lists; null for a missing list. */
function withDays(history: RecruiterExperience, convert: (day: string) => string) {
  const converted = (entry?: object) =>
    Object.fromEntries(
      Object.entries(entry ?? {}).map(([name, value]) => [
        name,
        days.includes(name) && typeof value === 'string' ? convert(value) : value,
      ]),
    )
  const lists = historyFields.map((name) => [name, history[name]?.map(converted) ?? null])
  return Object.fromEntries(lists) as Required<RecruiterExperience>
}

export const toLocalHistory = (kept: RecruiterExperience) => withDays(kept, toLocalDayText)

/** Drops empty entries and turns empty lists into null, as the backend expects them. */
export function cleanExperience(shown: RecruiterExperience) {
  const isFilledIn = (entry: object) => Object.values(entry).some(Boolean)
  const lists = Object.entries(withDays(shown, toUtcDayText)).map(([name, entries]) => {
    const filledIn = entries?.filter(isFilledIn)
    return [name, filledIn?.length ? filledIn : null]
  })
  return Object.fromEntries(lists) as Required<RecruiterExperience>
}
