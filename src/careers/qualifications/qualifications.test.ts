/*
 * Runs career rules through the store's selectors on a hand-built state and checks two things for
 * each case: the result of the rule itself, and whether the user still qualifies. `judge` builds
 * the state and calls both selectors, and the table of cases feeds it one rule at a time. Ages
 * depend on the clock, so it stays frozen while the tests run and the birthdays are chosen around
 * that day.
 */
import type { QualificationRule } from '#/careers/qualifications/records'
import { CareerRules, parseVdscQualifications } from '#/careers/qualifications/rules'
import { createEvaluatedUserQualificationsSelector } from '#/careers/qualifications/selectors'
import type { Career } from '#/careers/records'
import { CareersState } from '#/careers/slice'
import { COLLECTION_TYPES } from '#/core/cms/operations/careers'
import type { RootState } from '#/core/store/state'
import type { User, UserData } from '#/profile/records'
import { createIsUserQualifiedSelector } from '#/profile/selectors'
import { UserState } from '#/profile/slice'

// Months count from 0, so this is 15 June 2027, 9:00 local time. Someone born on 15 June 2009
// turns 18 that day, and someone born on 16 June 1984 is 42 for the last day.
beforeAll(() => {
  jest.useFakeTimers({ now: new Date(2027, 5, 15, 9) })
})
afterAll(() => {
  jest.useRealTimers()
})

/**
 * The only row is for height 70, so a weight of 190 passes and 191 fails there, while height 71
 * finds no row and fails at any weight.
 */
const tables = { [COLLECTION_TYPES.HEIGHT_AND_WEIGHTS]: [{ height: 70, maxWeight: 190 }] }

function judge(
  rules: readonly QualificationRule[],
  assessment: object | undefined,
  training: object | undefined = undefined,
) {
  const career = {
    slug: 'pilot',
    title: 'Pilot',
    careerQualifications: { evaluatedQualifications: rules },
  } satisfies Career
  const userData = { assessment, training, zodavAvavi: null } as unknown as UserData
  const state = {
    user: UserState({ userData, loggedInUser: { id: 'me' } as User }),
    careers: CareersState({ qualificationsCollections: tables }),
  } as RootState
  // `Date.now()` is read while a test runs, after the clock was frozen. The second selector is
  // built on this one, so both answers come from the same evaluation.
  const results = createEvaluatedUserQualificationsSelector(() => career, Date.now())
  return {
    results: results(state),
    isQualified: createIsUserQualifiedSelector(results)(state),
  }
}

/**
 * Taken by position: another order in `CareerRules.ENLISTED` would put the wrong rules under these
 * names, and the cast keeps the type checker from noticing.
 */
const [age, height, weight, education] = CareerRules.ENLISTED as [
  QualificationRule,
  QualificationRule,
  QualificationRule,
  QualificationRule,
]
/**
 * Sets no `disqualifying` flag, yet the cases expect a failed score to leave the user unqualified.
 * Failures of age, height and weight are forgiven because those rules set the flag to `false`.
 */
const asvab = { type: 'asvab', category: 'adminScore', label: 'Admin', value: '45' } as const
const citizenship = { type: 'usCitizenship', category: 'usCitizenship', value: true } as const
/**
 * The limits accept numeric text, so '3.0' meets a minimum of 3, while `value` passes the number 3
 * and fails the text '3'.
 */
const custom = (type: QualificationRule['type'], value: unknown) =>
  ({ type, attributeName: 'gpa', value, disqualifying: true }) as const

const PASSED = 'passed'
const FAILED = 'failed'
/**
 * An unanswered rule leaves the user unqualified even where a failure would be forgiven, as with a
 * missing birthday.
 */
const OPEN = 'not completed'

/** The rule, what the user has given, the result, and whether that leaves them qualified. */
const cases: [string, QualificationRule, object, string, boolean][] = [
  ['turning 18 today', age, { dateOfBirth: Date.UTC(2009, 5, 15, 12) }, PASSED, true],
  ['turning 18 tomorrow', age, { dateOfBirth: Date.UTC(2009, 5, 16, 12) }, FAILED, true],
  ['the last day of being 42', age, { dateOfBirth: Date.UTC(1984, 5, 16, 12) }, PASSED, true],
  ['turning 43 today', age, { dateOfBirth: Date.UTC(1984, 5, 15, 12) }, FAILED, true],
  ['no birthday', age, {}, OPEN, false],
  ['a birthday that was cleared', age, { dateOfBirth: null }, FAILED, true],

  ['the least height', height, { height: 58 }, PASSED, true],
  ['an inch less', height, { height: 57 }, FAILED, true],
  ['the greatest height', height, { height: 80 }, PASSED, true],
  ['an inch more', height, { height: 81 }, FAILED, true],
  ['height 0', height, { height: 0 }, OPEN, false],

  ['the most weight for the height', weight, { height: 70, weight: '190' }, PASSED, true],
  ['a pound more', weight, { height: 70, weight: 191 }, FAILED, true],
  ['a height that the table lacks', weight, { height: 71, weight: 100 }, FAILED, true],
  ['weight without a height', weight, { height: 0, weight: 100 }, OPEN, false],
  ['height without a weight', weight, { height: 70 }, OPEN, false],

  ['a listed degree', education, { degree: 'highSchool' }, PASSED, true],
  ['no degree', education, { degree: 'none' }, FAILED, false],
  ['an unknown degree', education, { degree: 'guild' }, FAILED, false],
  ['nothing about degrees', education, {}, OPEN, false],
  ['an unknown list', { ...education, source: 'x' }, { degree: 'college' }, FAILED, false],

  ['the least score', asvab, { adminScore: 45 }, PASSED, true],
  ['a score that is a text', asvab, { adminScore: '45.9' }, PASSED, true],
  ['a point less', asvab, { adminScore: 44 }, FAILED, false],
  ['score 0', asvab, { adminScore: 0 }, OPEN, false],

  ['a naturalized citizen', citizenship, { citizenship: 'citizen[naturalization]' }, PASSED, true],
  ['an immigrant', citizenship, { citizenship: 'immigrant[green card >2]' }, FAILED, false],
  ['no citizenship given', citizenship, {}, OPEN, false],

  ['at least the minimum', custom('minimum', 3), { gpa: '3.0' }, PASSED, true],
  ['below the minimum', custom('minimum', 3), { gpa: '2.9' }, FAILED, false],
  ['at most the maximum', custom('maximum', 3), { gpa: '3.0' }, PASSED, true],
  ['above the maximum', custom('maximum', 3), { gpa: '3.1' }, FAILED, false],
  ['the value itself', custom('value', 3), { gpa: 3 }, PASSED, true],
  ['the value as a text', custom('value', 3), { gpa: '3' }, FAILED, false],
]

test.each(cases)('%s', (_, rule, given, outcome, isQualified) => {
  // One object serves as both assessment and training, because the kinds of rule differ in which
  // of the two they read.
  const judged = judge([rule], given, given)
  // With no result the empty default leaves `hasBeenCompleted` undefined, which counts as not
  // completed. That flag is checked first, so `hasPassed` matters just for completed rules.
  const [{ hasPassed, hasBeenCompleted } = {}] = judged.results
  expect(hasBeenCompleted ? (hasPassed ? PASSED : FAILED) : OPEN).toBe(outcome)
  expect(judged.isQualified).toBe(isQualified)
})

test('rules of an unknown kind, and those without a table, leave the user unqualified', () => {
  const dependent = { ...weight, dependsOn: { title: '', collection: '', key: '', value: '' } }
  for (const rule of [dependent, { type: 'oath' } as unknown as QualificationRule])
    expect(judge([rule], { weight: 100 }).isQualified).toBe(false)
  // No rules at all means qualified, so a rule that can't be judged must still yield a result that
  // doesn't pass.
  expect(judge([], {}).isQualified).toBe(true)
})

test('a specialty code adds a rule for each of its requirements', () => {
  const rules = parseVdscQualifications({
    mechanical: 0,
    admin: '',
    electrical: '60',
    general: 55,
    requiresCitizenship: true,
  })
  // The mechanical score of 0 adds no rule. Values stay as they were given: '60' is still a text
  // and 55 a number.
  expect(rules.map(({ label, value }) => [label, value])).toEqual([
    ['Electrical', '60'],
    ['General', 55],
    ['US Citizenship Required', true],
  ])
  expect(parseVdscQualifications(undefined)).toEqual([])
})
