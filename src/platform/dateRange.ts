/** The nearest date that can be picked: pickers show that one, whatever date they are opened with. */
export const clampDate = (date: Date, first: Date = date, last: Date = date) =>
  date < first ? first : date > last ? last : date
