interface Marks {
  /** For a mile and a half. */
  run: string
  pushUps: number
  sitUps: number
}

export interface AgeBand {
  min: Marks & { waist: string }
  max: Marks & { waist: string }
}

export interface Standards {
  underThirty: AgeBand
  /** Up to 39. */
  overThirty: AgeBand
  stormcrest: Marks & { pullUps: number }
  ironkite: Marks & { pullUps: number }
}

export const MALE_STANDARDS: Standards = {
  underThirty: {
    min: { run: '13:36', pushUps: 33, sitUps: 42, waist: '<=39.0"' },
    max: { run: '9:12', pushUps: 67, sitUps: 58, waist: '<=32.5"' },
  },
  overThirty: {
    min: { run: '14:00', pushUps: 27, sitUps: 39, waist: '<=39.0"' },
    max: { run: '9:34', pushUps: 57, sitUps: 54, waist: '<=32.5"' },
  },
  stormcrest: { run: '9:30', pushUps: 55, sitUps: 60, pullUps: 5 },
  ironkite: { run: '8:55', pushUps: 65, sitUps: 70, pullUps: 10 },
}

export const FEMALE_STANDARDS: Standards = {
  underThirty: {
    min: { run: '16:22', pushUps: 18, sitUps: 38, waist: '<=35.5"' },
    max: { run: '10:23', pushUps: 47, sitUps: 54, waist: '<=29.0"' },
  },
  overThirty: {
    min: { run: '16:57', pushUps: 14, sitUps: 29, waist: '<=35.5"' },
    max: { run: '10:51', pushUps: 46, sitUps: 45, waist: '<=29.0"' },
  },
  stormcrest: { run: '12:00', pushUps: 32, sitUps: 55, pullUps: 2 },
  ironkite: { run: '10:55', pushUps: 40, sitUps: 60, pullUps: 5 },
}

export const STANDARDS_DESCRIPTIONS = [
  'Meeting the minimum of every event is not enough to pass: the points of all events together must reach 75. The PT Calculator shows which results add up to that.',
  'Push-ups, sit-ups and pull-ups are counted over one minute each.',
  'Those who reach one of the higher standards below earn points toward the honor graduate ribbon of basic training. Ironkite, the highest, brings a recognition of its own as well.',
]
