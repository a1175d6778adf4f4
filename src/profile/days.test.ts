/*
 * Checks in four time zones that a day stays the same day. The first test enters a date in one
 * zone and reads it in another, and the second turns stored data into form values and back into
 * the data to save.
 */
import { toLocalDay, toLocalDayText, toUtcDay, toUtcDayText } from '#/profile/days'
import { dataToSave } from '#/profile/profileChanges'
import { profileFormValues } from '#/profile/profileForm'
import { inTimeZone } from '#/testing/timeZone'

/**
 * Zones on both sides of UTC, because the day shifts backward in the west and forward in the east.
 */
const zones = ['America/Los_Angeles', 'UTC', 'Asia/Tokyo', 'Pacific/Auckland']
const everywhere = zones.flatMap((from) => zones.map((to) => [from, to] as const))

/** The value that the date field stores. */
const picked = (year: number, month: number, day: number) =>
  new Date(year, month - 1, day, 12).toISOString()

test.each(everywhere)('a date entered in %s is the same day in %s', (from, to) => {
  // One date in winter and one in summer: Auckland has daylight saving time on the first, Los
  // Angeles on the second.
  for (const [month, day] of [
    [1, 1],
    [7, 31],
  ] as const) {
    const [kept, text] = inTimeZone(from, () => {
      const entered = picked(2024, month, day)
      return [toUtcDay(entered), toUtcDayText(entered)]
    })
    const shown = inTimeZone(to, () =>
      [toLocalDay(kept), new Date(toLocalDayText(text))].map((date) => date.toDateString()),
    )
    const expected = new Date(2024, month - 1, day).toDateString()
    expect(shown).toEqual([expected, expected])
  }
})

/**
 * Months count from 0, so this is 5 March. In Los Angeles it is still 4 March at that moment,
 * which a plain local conversion would show.
 */
const midnight = Date.UTC(2024, 2, 5)

test.each(zones)('saving a profile in %s leaves loaded dates unchanged', (zone) => {
  const user = { id: 'u1' }
  const data = {
    assessment: { dateOfBirth: midnight, graduationDate: midnight + 1 },
    zodavAvavi: { relocate: false },
    training: { trainingStartDate: midnight, availabilityDate: midnight },
  }
  inTimeZone(zone, () => {
    const values = profileFormValues(user, data, {})
    expect(new Date(values.trainingStartDate ?? 0).toDateString()).toBe('Tue Mar 05 2024')
    // The stored timestamps must come back exactly. Rebuilt from the day they would be at noon
    // UTC, and the extra millisecond of `graduationDate` would be lost.
    expect(dataToSave({ values, initial: values }, data)).toMatchObject(data)
    const later = { ...values, dateOfBirth: picked(2024, 3, 6) }
    // Only the picked date is rebuilt, as noon UTC on its local day.
    expect(dataToSave({ values: later, initial: values }, data).assessment).toMatchObject({
      dateOfBirth: Date.UTC(2024, 2, 6, 12),
      graduationDate: midnight + 1,
    })
  })
})
