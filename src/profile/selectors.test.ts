/*
 * Checks the profile selectors on small handmade states, without a store or a backend. Most tests
 * are tables that pair a state with the expected value. The education test also puts a form in the
 * registry, because its selector looks there as well as in the state.
 */
import { createForm } from 'final-form'
import type { QualificationResult } from '#/careers/qualifications/records'
import { removeForm, showForm } from '#/core/forms/registry'
import type { RootState } from '#/core/store/state'
import { ownRecruiterHasCivilianEducationSelector } from '#/profile/historySelectors'
import type { User } from '#/profile/records'
import { userActions } from '#/profile/requests'
import {
  createIsUserQualifiedSelector,
  hasUserCheckedInSelector,
  isATPSelector,
  isCorwenSelector,
  isOnlyGeneralSelector,
  isRecruiterSelector,
  loggedInUserApplicantLabelSelector,
  loggedInUserIdSelector,
  profileInitialValuesSelector,
  recruiterCodeSelector,
} from '#/profile/selectors'
import { UserState } from '#/profile/slice'
import { inTimeZone } from '#/testing/timeZone'

/**
 * The record factory fills in defaults for fields left out. The cast hides that the other slices
 * are absent, so only `state.user` can be relied on.
 */
const stateOf = (userState: Parameters<typeof UserState>[0]) =>
  ({ user: UserState(userState) }) as unknown as RootState

/**
 * Null passes through as a guest, while `{}` becomes a user with nothing but an id.
 */
const of = (user: Partial<User> | null) => stateOf({ loggedInUser: user && { id: 'u1', ...user } })

test.each<[(state: RootState) => unknown, Partial<User> | null, unknown]>([
  [loggedInUserIdSelector, null, null],
  [recruiterCodeSelector, null, false],
  [profileInitialValuesSelector, null, null],
  [isATPSelector, null, false],
  [isATPSelector, {}, false],
  [isRecruiterSelector, { roles: ['general', 'recruiter'] }, true],
  [isCorwenSelector, { roles: ['dep'] }, true],
  [isOnlyGeneralSelector, { roles: ['general'] }, true],
  [isOnlyGeneralSelector, { roles: ['general', 'dep'] }, false],
  [loggedInUserApplicantLabelSelector, null, 'DEP'],
  [loggedInUserApplicantLabelSelector, { recruiterComponent: 'HV' }, 'DEP'],
  [loggedInUserApplicantLabelSelector, { recruiterComponent: 'VDR' }, 'D&TF'],
  [loggedInUserApplicantLabelSelector, { recruiterComponent: 'GRW' }, 'Std Flt'],
])('%p of %j is %j', (select, user, expected) => {
  expect(select(of(user))).toBe(expected)
})

// 70 is 5 × 12 + 10. For 72 the 0 inches must still appear, whereas a height of 0 counts as not
// given and yields neither field.
test.each([
  [70, { heightFeet: 5, heightInches: 10 }],
  [72, { heightFeet: 6, heightInches: 0 }],
  [0, {}],
])('%d inches fill the form with %j', (height, expected) => {
  const userData = { assessment: { height }, zodavAvavi: null, training: null }
  const values = profileInitialValuesSelector(stateOf({ loggedInUser: { id: 'u1' }, userData }))
  // Matching by prefix also catches a raw `height` left among the values.
  const heights = Object.entries(values ?? {}).filter(([name]) => name.startsWith('height'))
  expect(Object.fromEntries(heights)).toEqual(expected)
})

test('keeps the day of a birthday in every time zone', () => {
  // UTC midnight of 29 February, as months count from 0. In Los Angeles that instant still falls
  // on the 28th.
  const assessment = { dateOfBirth: Date.UTC(2004, 1, 29) }
  const userData = { assessment, zodavAvavi: null, training: null }
  const userState = { loggedInUser: { id: 'u1' }, userData }
  const shown = () =>
    new Date(profileInitialValuesSelector(stateOf(userState))?.dateOfBirth ?? 0).toDateString()
  // Both zones use the same stored objects, so only the selector's time zone input stops Tokyo
  // from getting the value cached for Los Angeles.
  for (const zone of ['America/Los_Angeles', 'Asia/Tokyo'])
    expect(inTimeZone(zone, shown)).toBe('Sun Feb 29 2004')
})

test('education counts once it is saved, or typed into the profile form', () => {
  const civilianEducation = [{ degree: 'BSc' }]
  const has = (saved: object[]) =>
    ownRecruiterHasCivilianEducationSelector(
      stateOf({ ownRecruiterExperienceData: { civilianEducation: saved } }),
    )
  expect([has([]), has(civilianEducation)]).toEqual([false, true])

  const form = createForm({ onSubmit: () => undefined })
  // The saved list is empty below, so a true result can only come from this form.
  showForm(userActions.UPDATE_USER_DATA, form)
  form.change('civilianEducation', civilianEducation)
  expect(has([])).toBe(true)
  // The registry lives outside the state, so a form left there could affect later tests.
  removeForm(userActions.UPDATE_USER_DATA, form)
})

// Events are compared by search id, which for a bare id of 3 is `events_3`.
test.each([
  [{ searchId: 'events_3' }, true],
  [{ id: 3 }, true],
  [{ id: 4 }, false],
])('whether the user goes to %j: %j', (event, expected) => {
  const userState = { loggedInUser: { id: 'u1' }, checkedInEvents: [{ eventId: 'events_3' }] }
  expect(hasUserCheckedInSelector(stateOf(userState), event)).toBe(expected)
})

const passed = { hasPassed: true }
const failed = { hasPassed: false, hasBeenCompleted: true }

// Undefined results stay undefined, meaning not known yet. An empty list qualifies, since `every`
// holds when there is nothing to check, but a single undefined result inside a list does not count
// as passed.
test.each<[(QualificationResult | undefined)[] | undefined, boolean | undefined]>([
  [undefined, undefined],
  [[], true],
  [[passed, { ...failed, disqualifying: false }], true],
  [[passed, { ...failed, disqualifying: true }], false],
  [[{ hasPassed: false, hasBeenCompleted: false, disqualifying: false }], false],
  [[passed, undefined], false],
])('by the results %j a user qualifies: %j', (results, expected) => {
  expect(createIsUserQualifiedSelector(() => results)(of(null))).toBe(expected)
})
