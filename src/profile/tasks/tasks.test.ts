/*
 * Runs profile requests against a store and a service set up by `startProfile` and checks what
 * comes out. The first table describes single requests by their visible results: calls sent,
 * toasts, errors, screens opened and state. The second makes every call fail and checks the
 * message and that the state is untouched. A last test covers the sign-out that follows a
 * deletion, which shows up in the dispatched actions rather than in those results.
 */
import { authActions } from '#/core/auth/actions'
import type { RequestAction } from '#/core/requests/request'
import { request } from '#/core/requests/request'
import { runRequest } from '#/core/requests/runAsyncSaga'
import * as time from '#/core/time'
import { alert } from '#/platform/alert'
import type { User } from '#/profile/records'
import { userActions } from '#/profile/requests'
import { startProfile } from '#/testing/profile'
import { type Answers, refusal } from '#/testing/startFeature'
import { token } from '#/testing/token'

/**
 * The id appears in the expected routes, such as `/user/users/u1/events`, so changing it here
 * breaks the rows that spell it out.
 */
const user: User = { id: 'u1', email: 'ann@home.test', roles: ['general'] }
const fair = { searchId: 'events_3', name: 'Fair', locationName: 'Hall', endDate: '2024-03-05' }
/**
 * Ends on the day before the fixed clock of the first table, which makes it a past event there. It
 * has no rating and no `attended` value, so it also counts as unrated.
 */
const checkIn = { eventId: 'events_3', searchId: 'events_3', endDate: '2024-03-04T00:00:00Z' }
/**
 * Routes are written as method, space and path, both as keys of `answers` and in `sent`, so the
 * two must be spelled alike.
 */
const users = '/user/users'

interface Case {
  does: string
  request: RequestAction
  /**
   * Spread over the default user state, so a row can replace `loggedInUser` too, as the role
   * request rows do.
   */
  userState?: Parameters<typeof startProfile>[0]
  /**
   * Holds the value that a task reads as `data.data`, a `refusal` with a status, or an Error for a
   * request that got no response. A route without an entry succeeds, which is why the row for the
   * correct password needs none.
   */
  answers?: Answers
  /**
   * Starts without a user and without a token, so the task under test finds nobody signed in.
   */
  isGuest?: true
  /** Expected results; missing ones must be empty. */
  sent?: unknown[]
  /**
   * Just the message of a toast is compared, not its title: 'Verification code sent' appears in no
   * row.
   */
  toasts?: string[]
  /**
   * Pairs of message and flag. The flag is false where a task passes false to `error`, as for an
   * invalid code that belongs to a form, and true otherwise.
   */
  errors?: [unknown, boolean][]
  /**
   * Pairs of route name and parameters, with undefined for a route opened without any.
   */
  opened?: unknown[]
  /**
   * A partial match of the user state, so a row names just the fields it cares about. Arrays
   * inside it must still match in length, which is how `unratedEvents: []` proves that the event
   * was removed. A row without `state` checks nothing about the store.
   */
  state?: object
}

/**
 * Replaces `now` of the time module and not the global clock, so it affects code that asks that
 * module for the time.
 */
const at = (date: string) => jest.spyOn(time, 'now').mockReturnValue(Date.parse(date))

/**
 * Some rows belong together. The three password rows cover a 500 with a text, a 500 without one
 * and a 503 whose text must be ignored. For the address in use, the check answers false, the user
 * is loaded again and still has another address, so no code is sent. In the rating modal row the
 * event that ended at 11:59 on the current day is not yet offered for rating, nor is one without
 * an end or one already marked as not attended.
 */
const cases: Case[] = [
  {
    does: 'checks into an event',
    request: request(userActions.CHECK_USER_INTO_EVENT, { event: fair }),
    sent: [
      [
        `POST ${users}/u1/events`,
        {
          eventId: 'events_3',
          checkedIn: true,
          favorite: false,
          addedToCalendar: false,
          endDate: '2024-03-05',
          name: 'Fair',
          location: 'Hall',
        },
      ],
    ],
    state: { checkedInEvents: [{ eventId: 'events_3' }] },
  },
  {
    does: 'opens the sign-in modal when a guest checks in',
    request: request(userActions.CHECK_USER_INTO_EVENT, { event: fair }),
    isGuest: true,
    opened: [['EncourageLoginModal', undefined]],
  },
  {
    does: 'identifies an event of the content service by its id',
    request: request(userActions.UNCHECK_USER_INTO_EVENT, { event: { id: 3 } }),
    userState: { checkedInEvents: [checkIn, { eventId: 'events_4' }] },
    sent: [[`DELETE ${users}/u1/events/events_3`, undefined]],
    state: { checkedInEvents: [{ eventId: 'events_4' }] },
  },
  {
    does: 'opens the rating modal for past, unrated events',
    request: request(userActions.GET_CHECKED_IN_EVENTS),
    answers: {
      [`GET ${users}/u1/events`]: [
        { eventId: 'today', endDate: '2024-03-05T11:59:00Z' },
        { eventId: 'endless' },
        { ...checkIn, attended: false },
        checkIn,
      ],
    },
    sent: [[`GET ${users}/u1/events`, undefined]],
    opened: [['EventRatingModal', undefined]],
    state: { unratedEvents: [checkIn], checkedInEvents: { length: 4 } },
  },
  {
    does: 'rates an event that has only a sort key',
    request: request(userActions.RATE_EVENT, {
      event: { eventId: '', sort: 'event_events_3' },
      rating: null,
      attended: false,
    }),
    userState: { checkedInEvents: [checkIn], unratedEvents: [checkIn] },
    answers: { [`PUT ${users}/u1/events/events_3`]: { ...checkIn, attended: false } },
    sent: [[`PUT ${users}/u1/events/events_3`, { rating: null, attended: false }]],
    toasts: ['Thanks for submitting your rating'],
    state: { unratedEvents: [], checkedInEvents: [{ ...checkIn, attended: false }] },
  },
  {
    does: 'keeps an event unrated when the request fails',
    request: request(userActions.RATE_EVENT, { event: checkIn, rating: 3, attended: true }),
    userState: { unratedEvents: [checkIn] },
    answers: { [`PUT ${users}/u1/events/events_3`]: refusal(500) },
    sent: [[`PUT ${users}/u1/events/events_3`, { rating: 3, attended: true }]],
    state: { unratedEvents: [checkIn] },
  },
  {
    does: 'disables one notification setting',
    request: request(userActions.UPDATE_NOTIFICATION_SETTING, {
      isEnabled: false,
      settingType: 'whatsNew',
    }),
    userState: { notificationSettings: { followFlight: true, whatsNew: true } },
    answers: { 'PUT /pushNotifications/u1/settings': { sort: 'setting_whatsNew_DISABLED' } },
    sent: [['PUT /pushNotifications/u1/settings', { isEnabled: false, settingType: 'whatsNew' }]],
    state: { notificationSettings: { followFlight: true, whatsNew: false } },
  },
  {
    does: 'saves only the latest weight',
    request: request(userActions.UPDATE_USER_DATA_WEIGHT, {
      weightLog: [
        { weight: '180', weightEntryDate: 2 },
        { weight: '190', weightEntryDate: 1 },
      ],
    }),
    answers: { [`PUT ${users}/u1/info/assessment`]: { weight: '180', height: 70 } },
    sent: [[`PUT ${users}/u1/info/assessment`, { weight: '180' }]],
    state: { userData: { assessment: { weight: '180', height: 70 } } },
  },
  {
    does: 'saves weight 0 for an empty log',
    request: request(userActions.UPDATE_USER_DATA_WEIGHT, { weightLog: [] }),
    sent: [[`PUT ${users}/u1/info/assessment`, { weight: 0 }]],
  },
  {
    does: 'fails without a weight log',
    request: request(userActions.UPDATE_USER_DATA_WEIGHT, {}),
    errors: [['Error while updating user weight data', true]],
  },
  {
    does: 'opens the confirmation step after the correct password',
    request: request(userActions.VERIFY_PASSWORD, { password: 'p' }),
    sent: [[`PUT ${users}/verifyPassword`, { password: 'p' }]],
    opened: [['ProfileDeletePage', { passwordVerified: true }]],
  },
  ...[
    [refusal(500, 'The account is locked'), 'The account is locked'] as const,
    [refusal(500), 'Incorrect password'] as const,
    [refusal(503, 'Busy'), 'Could not verify password'] as const,
  ].map(([answer, message]) => ({
    does: `says "${message}"`,
    request: request(userActions.VERIFY_PASSWORD, { password: 'p' }),
    answers: { [`PUT ${users}/verifyPassword`]: answer },
    sent: [[`PUT ${users}/verifyPassword`, { password: 'p' }]],
    errors: [[message, true]] as [string, boolean][],
  })),
  {
    does: 'sends a verification code to a new address',
    request: request(userActions.CHANGE_USER_EMAIL, { email: 'Bea@home.test' }),
    answers: { [`POST ${users}/checkIfEmailUnique`]: true },
    sent: [
      [`POST ${users}/checkIfEmailUnique`, { email: 'Bea@home.test' }],
      [`POST ${users}/emailChangeRequest`, { email: 'Bea@home.test' }],
    ],
    toasts: ['A new verification code was sent to Bea@home.test'],
    opened: [['EmailVerificationModal', { email: 'Bea@home.test' }]],
  },
  {
    does: 'sends no code to an address in use',
    request: request(userActions.CHANGE_USER_EMAIL, { email: 'bob@home.test' }),
    answers: { [`POST ${users}/checkIfEmailUnique`]: false, [`GET ${users}/u1`]: user },
    sent: [
      [`POST ${users}/checkIfEmailUnique`, { email: 'bob@home.test' }],
      [`GET ${users}/u1`, undefined],
    ],
    errors: [['Error changing email', false]],
  },
  {
    does: 'reports that the code could not be sent',
    request: request(userActions.CHANGE_USER_EMAIL, { email: 'bea@home.test' }),
    answers: { [`POST ${users}/checkIfEmailUnique`]: refusal(503) },
    sent: [[`POST ${users}/checkIfEmailUnique`, { email: 'bea@home.test' }]],
    errors: [['Error changing email', true]],
  },
  {
    does: 'reports a network error instead of an invalid code',
    request: request(userActions.VERIFY_USER_EMAIL_CHANGE, {
      email: 'bea@home.test',
      verificationCode: '1',
    }),
    answers: { [`POST ${users}/verifyUserEmail`]: new Error('Failed to fetch') },
    sent: [[`POST ${users}/verifyUserEmail`, { email: 'bea@home.test', verificationCode: 1 }]],
    errors: [['No Internet Connection', false]],
  },
  {
    does: 'reports an invalid code as a form error',
    request: request(userActions.VERIFY_USER_EMAIL_CHANGE, {
      email: 'bea@home.test',
      verificationCode: '012345',
    }),
    answers: { [`POST ${users}/verifyUserEmail`]: refusal(400) },
    sent: [[`POST ${users}/verifyUserEmail`, { email: 'bea@home.test', verificationCode: 12345 }]],
    errors: [['Invalid verification code', false]],
  },
  {
    does: 'shows the address that the role request was sent to',
    request: request(userActions.REQUEST_ROLE_UPDATE),
    userState: { loggedInUser: { ...user, contactEmail: 'old@home.test' } },
    sent: [[`POST ${users}/createRoleRequest`, undefined]],
    toasts: ['A role request email was sent to old@home.test'],
    state: { hasRequestedRoleUpdate: true },
  },
  {
    does: 'requests no role without an address',
    request: request(userActions.REQUEST_ROLE_UPDATE),
    userState: { loggedInUser: { id: 'u1' } },
  },
  {
    does: 'removes the student role',
    request: request(userActions.REMOVE_STUDENT_RECRUITER_ROLE),
    answers: { [`DELETE ${users}/removeMyStudentRecruiterRole`]: { ...user, roles: [] } },
    sent: [[`DELETE ${users}/removeMyStudentRecruiterRole`, undefined]],
    state: { loggedInUser: { roles: [] } },
  },
]

beforeEach(() => {
  // Resolves at once, so no test waits for somebody to press a button in a platform alert.
  jest.spyOn(alert, 'show').mockResolvedValue(0)
})

test.each(cases)('$does', async (row) => {
  // Noon of the day on which `fair` ends. The past, unrated event in the rating row depends on
  // this moment, so moving it changes which events are expected there.
  at('2024-03-05T12:00:00Z')
  // `seen` keeps the recording functions together; they are called after the run, once everything
  // has been collected.
  const { run, store, ...seen } = startProfile(
    { loggedInUser: row.isGuest ? null : user, ...row.userState },
    row.answers,
    row.isGuest ? null : token(600),
  )
  // A failing request may reject, and rows that expect an error must still reach the checks below.
  // A rejection that a row did not expect shows up there as a missing result or an extra error.
  await run(() => runRequest(row.request)).catch(() => undefined)
  // The defaults make silence an expectation: a row without `toasts` fails as soon as a toast
  // appears.
  const { sent = [], toasts = [], errors = [], opened = [], state = {} } = row
  // Compares the whole list, so an additional, missing or reordered request fails the row.
  expect(seen.sent()).toEqual(sent)
  // `toEqual` treats an undefined property like a missing one. The email row relies on this,
  // because the modal is opened with a `redirect` that is undefined there.
  expect([seen.toasts(), seen.errors(), seen.opened()]).toEqual([toasts, errors, opened])
  expect(store.getState().user.toObject()).toMatchObject(state)
})

// Tasks with their own error messages.
const failures: [RequestAction, string][] = [
  [request(userActions.GET_LOGGED_IN_USER), 'Something went wrong (503). Please try again.'],
  [request(userActions.SET_USER), 'Something went wrong (503). Please try again.'],
  [request(userActions.UPDATE_USER, { user: {} }), 'Error while updating user'],
  [request(userActions.CHECK_USER_INTO_EVENT, { event: fair }), 'Error checking user into event'],
  [
    request(userActions.UNCHECK_USER_INTO_EVENT, { event: fair }),
    'Error checking user out of event',
  ],
  [request(userActions.GET_CHECKED_IN_EVENTS), 'Error getting checked in events'],
  [request(userActions.FETCH_NOTIFICATION_SETTINGS), 'Error retrieving notification settings'],
  [
    request(userActions.UPDATE_NOTIFICATION_SETTING, { isEnabled: true, settingType: 'a' }),
    'Error updating notification settings',
  ],
  [
    request(userActions.FETCH_RECRUITER_EXPERIENCE_DATA, { id: 'u2' }),
    'Error retrieving recruiter experience data',
  ],
  [
    request(userActions.FETCH_RECRUITER_OVERVIEW_DATA, { id: 'u2' }),
    'Error retrieving recruiter data',
  ],
  [
    request(userActions.FETCH_RECRUITER_PROFILE_VIEW_DATA, { id: 'u2' }),
    'Error retrieving recruiter profile data',
  ],
  [request(userActions.DELETE_PROFILE, { password: 'p' }), 'Could not delete profile'],
  [request(userActions.REQUEST_ROLE_UPDATE), 'Error sending a role request email'],
  [request(userActions.REMOVE_STUDENT_RECRUITER_ROLE), 'Error removing student recruiter role'],
  [request(userActions.REMOVE_USER_AVATAR), 'Error removing user avatar'],
]

// Type and message come first because the two placeholders in the title take the arguments in
// order. The action itself comes last and stays out of the title.
test.each(failures.map(([action, message]) => [action.type, message, action] as const))(
  '%s fails with "%s"',
  async (_, message, action) => {
    // Answers every lookup with a 503, whatever the route, so the rows need not know which calls
    // their task makes.
    const down = new Proxy({}, { get: () => refusal(503) })
    // A signed-in user with an address is needed: without one, the role request would end early
    // and report no error.
    const { run, errors, store } = startProfile({ loggedInUser: user }, down)
    const before = store.getState().user
    await run(() => runRequest(action)).catch(() => undefined)
    // Looks for the message among the errors and accepts either value of the flag, since
    // `anything` matches true as well as false.
    expect(errors()).toContainEqual([message, expect.anything()])
    // Compares by identity, so even an equal copy of the user state would fail. A failed request
    // must leave no trace in it.
    expect(store.getState().user).toBe(before)
  },
)

test('signs out after deleting the account', async () => {
  const { run, actions } = startProfile({ loggedInUser: user })
  await run(() => runRequest(request(userActions.DELETE_PROFILE, { password: 'p' })))
  // Compares type and parameters and ignores other fields of the action. The sign-out comes after
  // the service call in the task, so finding it here also shows that the deletion went through.
  expect(actions).toContainEqual(
    expect.objectContaining({
      type: authActions.CLEAR_AUTH,
      params: { shouldClearRefreshToken: true },
    }),
  )
})
