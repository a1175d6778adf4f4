/**
 * Lists fitness tests by career path and field, with their steps in the order in which they are
 * done. Small helpers build the single steps, `strength` joins three repetition exercises with
 * their rests, and the final mapping adds ids and order numbers.
 */
type Step = Record<string, unknown>

const reps = (title: string, type: string, qualificationValue: number, minutes = 2): Step => ({
  title,
  type,
  qualificationType: 'totalRepetitions',
  qualificationValue,
  durationInSeconds: minutes * 60,
})

/**
 * The type is that of the exercise after the rest: the pause between pull-ups and sit-ups has
 * SIT_UPS.
 */
const rest = (type: string, minutes: number): Step => ({
  title: `${minutes}-Minute Rest`,
  type,
  durationInSeconds: minutes * 60,
})

const timed = (title: string, type: string, durationInSeconds: number): Step => ({
  title,
  type,
  qualificationType: 'timeLimit',
  durationInSeconds,
})

const swim = (title: string): Step => ({
  title,
  type: 'UNDERWATER_SWIM',
  qualificationType: 'passFail',
})

/**
 * Ends with the rest before a run, so a run has to follow it in the list.
 */
const strength = (pullUps: number, sitUps: number, pushUps: number): Step[] => [
  reps('Pull-Ups', 'PULL_UPS', pullUps),
  rest('SIT_UPS', 2),
  reps('Sit-Ups', 'SIT_UPS', sitUps),
  rest('PUSH_UPS', 2),
  reps('Push-Ups', 'PUSH_UPS', pushUps),
  rest('RUN', 10),
]

const tests: [path: string, field: string, steps: Step[]][] = [
  [
    'Enlisted',
    'Pararescue',
    [
      swim('25 m Underwater Swim 1'),
      rest('UNDERWATER_SWIM', 3),
      swim('25 m Underwater Swim 2'),
      rest('SURFACE_SWIM', 10),
      timed('500 m Surface Swim', 'SURFACE_SWIM', 900),
      rest('PULL_UPS', 30),
      ...strength(8, 50, 40),
      timed('1.5-Mile Run', 'RUN', 620),
    ],
  ],
  ['Enlisted', 'Combat Control', [...strength(8, 50, 40), timed('1.5-Mile Run', 'RUN', 620)]],
  ['Enlisted', 'Tactical Air Control', [...strength(4, 48, 40), timed('1.5-Mile Run', 'RUN', 647)]],
  [
    'Officer',
    'Combat Control',
    [
      swim('25 m Underwater Swim'),
      rest('PULL_UPS', 10),
      ...strength(10, 58, 52),
      timed('3-Mile Run', 'RUN', 1350),
    ],
  ],
  ['Officer', 'Special Tactics', [...strength(10, 58, 52), timed('3-Mile Run', 'RUN', 1320)]],
]

/**
 * Requirement ids leave room for 100 steps a test and start at 0, while order starts at 1: the
 * third step of the second test has id 102 and order 3.
 */
export default tests.map(([careerPath, careerField, steps], index) => ({
  id: index + 1,
  careerPath,
  careerField,
  requirements: steps.map((step, at) => ({ id: 100 * index + at, order: at + 1, ...step })),
}))
