import { toLocalDayText, toUtcDayText } from '#/profile/days'
import { historyFields } from '#/profile/profileForm'
import type { RecruiterExperience } from '#/profile/records'

const dateFields = ['graduationDate', 'completionDate', 'startDate', 'endDate', 'date']

/** Converts the dates in all four lists; null for a missing list. */
function convertDates(history: RecruiterExperience, convert: (day: string) => string) {
  const converted = (entry?: object) =>
    Object.fromEntries(
      Object.entries(entry ?? {}).map(([name, value]) => [
        name,
        dateFields.includes(name) && typeof value === 'string' ? convert(value) : value,
      ]),
    )
  const lists = historyFields.map((name) => [name, history[name]?.map(converted) ?? null])
  return Object.fromEntries(lists) as Required<RecruiterExperience>
}

export const toLocalHistory = (stored: RecruiterExperience) => convertDates(stored, toLocalDayText)

/** Drops empty entries and turns empty lists into null, as the backend expects them. */
export function cleanExperience(local: RecruiterExperience) {
  const isFilledIn = (entry: object) => Object.values(entry).some(Boolean)
  const lists = Object.entries(convertDates(local, toUtcDayText)).map(([name, entries]) => {
    const filledIn = entries?.filter(isFilledIn)
    return [name, filledIn?.length ? filledIn : null]
  })
  return Object.fromEntries(lists) as Required<RecruiterExperience>
}
