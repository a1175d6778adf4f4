import { keptDayText, shownDayText } from '#/profile/days'
import { historyFields } from '#/profile/profileForm'
import type { RecruiterExperience } from '#/profile/records'

const days = ['graduationDate', 'completionDate', 'startDate', 'endDate', 'date']

/** The four lists with other days in their entries; null for a list that there is none of. */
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

export const shownHistory = (kept: RecruiterExperience) => withDays(kept, shownDayText)

/** The lists to write: entries that were added and never filled in, and empty lists, say nothing. */
export function cleanExperience(shown: RecruiterExperience) {
  const isFilledIn = (entry: object) => Object.values(entry).some(Boolean)
  const lists = Object.entries(withDays(shown, keptDayText)).map(([name, entries]) => {
    const filledIn = entries?.filter(isFilledIn)
    return [name, filledIn?.length ? filledIn : null]
  })
  return Object.fromEntries(lists) as Required<RecruiterExperience>
}
