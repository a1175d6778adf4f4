import { getDate, isSameDate } from '#/core/dates/dates'
import type { WeightLogEntry } from '#/training/records'

export const momentOf = ({ weightEntryDate }: WeightLogEntry) => getDate(weightEntryDate).getTime()

/** Without the entries that lack a weight or a date. */
export const readableEntries = (log: readonly WeightLogEntry[] = []) =>
  log.filter(({ weight, weightEntryDate }) => weight && weightEntryDate)

/** Newest first; the new entry replaces that of the same day. */
export const addEntry = <Entry extends WeightLogEntry>(log: readonly Entry[], entry: Entry) =>
  [
    entry,
    ...log.filter(({ weightEntryDate }) => !isSameDate(weightEntryDate, entry.weightEntryDate)),
  ].sort((a, b) => momentOf(b) - momentOf(a))

export const removeEntry = <Entry extends WeightLogEntry>(
  log: readonly Entry[],
  { weightEntryDate }: WeightLogEntry,
) => log.filter((entry) => entry.weightEntryDate !== weightEntryDate)
