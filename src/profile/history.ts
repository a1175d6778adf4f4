import { keptDayText, shownDayText } from '#/profile/days'
import { historyFields } from '#/profile/profileForm'
import type { RecruiterExperience } from '#/profile/records'

const days = ['graduationDate', 'completionDate', 'startDate', 'endDate', 'date']

type Entry = Record<string, unknown>

/** Every list of a recruiter's history with other days in its entries; null without entries. */
function withDays(history: RecruiterExperience, convert: (day: string) => string) {
  const converted = (entry: Entry) =>
    Object.fromEntries(
      Object.entries(entry).map(([name, value]) => [
        name,
        days.includes(name) && typeof value === 'string' ? convert(value) : value,
      ]),
    )
  const lists = historyFields.map((name) => {
    const entries = (history[name] as Entry[] | null | undefined)?.filter(isFilledIn) ?? []
    return [name, entries.length ? entries.map(converted) : null]
  })
  return Object.fromEntries(lists) as Required<RecruiterExperience>
}

/** An entry that was added and never filled in says nothing. */
const isFilledIn = (entry: Entry | null | undefined) =>
  Object.values(entry ?? {}).some((value) => value !== undefined && value !== null && value !== '')

export const shownHistory = (kept: RecruiterExperience) => withDays(kept, shownDayText)
export const cleanExperience = (shown: RecruiterExperience) => withDays(shown, keptDayText)
