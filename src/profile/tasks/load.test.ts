/*
 * Tests how the user record, its data groups and the training progress on the device get into the
 * store. Backend answers and device storage are faked, and the tests look at the resulting state
 * and at the actions dispatched on the way. They cover groups that fail or do not exist, guests,
 * changed roles, and answers that arrive after a save or a sign-out.
 */
import { authActions } from '#/core/auth/actions'
import { LocalStorageService } from '#/core/device/LocalStorageService'
import type { RequestAction } from '#/core/requests/request'
import { type Action, requestType, successType } from '#/core/requests/requestType'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { UserData } from '#/profile/records'
import { userActions } from '#/profile/requests'
import type { UserState } from '#/profile/slice'
import { startProfile } from '#/testing/profile'
import { type Answers, refusal } from '#/testing/startFeature'
import { token } from '#/testing/token'
import { NO_PROGRESS, type SavedProgress } from '#/training/records'
import { awaitingTrainingActions } from '#/training/requests'

const info = 'GET /user/users/u1/info'
const assessment = { height: 70 }
const zodavAvavi = { relocate: true }
const training = { qtScore: 60, packingList: ['1'] }
/**
 * What the faked device storage below should yield: the flashcards are read from it, and the other
 * three fall back to their empty defaults.
 */
const study = {
  storedFlashcardData: { ranks: ['airman'] },
  recentQuizScores: {},
  currentBMTWorkout: {},
  bmtWorkoutProgress: {},
}
/**
 * Each group differs from the backend answer below, so a test can tell a kept group from a loaded
 * one.
 */
const held: UserData = {
  assessment: { height: 60 },
  zodavAvavi: { relocate: false },
  training: { packingList: ['1', '2'] },
}
const answers: Answers = {
  [`${info}/assessment`]: assessment,
  [`${info}/zodavavavi`]: zodavAvavi,
  [`${info}/training`]: training,
}

/**
 * A key without a record yields null, so its default applies.
 */
const keep = (records: Record<string, string>) =>
  jest.spyOn(LocalStorageService, 'get').mockImplementation(async (key) => records[key] ?? null)

beforeEach(() => {
  // The quiz score text "0" parses to a falsy number, so the load uses the default {} in its
  // place.
  keep({ LOCAL_COMPLETED_FLASHCARDS: '{"ranks":["airman"]}', LOCAL_RECENT_QUIZ_SCORES: '0' })
})

/**
 * Returns the stored user data and the params of each INITIALIZE_STATE action, so tests also
 * notice when the progress is restored twice or not at all. Passing null for the access token
 * makes it a guest's load.
 */
async function load(answered: Answers, access?: null) {
  const { run, store, actions, errors } = startProfile({ userData: held }, answered, access)
  await run(() => runAsyncSaga(userActions.GET_LOGGED_IN_USER_DATA))
  const initialized = actions
    .filter(({ type }) => type === awaitingTrainingActions.INITIALIZE_STATE)
    .map((action) => (action as RequestAction<SavedProgress>).params)
  // Holds for every case that uses this helper: refused groups and an unreadable device store must
  // not surface as errors.
  expect(errors()).toEqual([])
  return [store.getState().user.userData, initialized]
}

// Each row has the title, the answers that differ from the defaults, the user data expected in the
// store and the progress expected to be restored. When training fails to load, the restored
// progress has no packing list at all; an empty one would wipe the list in the store.
test.each<[string, Answers, Partial<UserData>, SavedProgress]>([
  [
    'loads all groups and the progress stored on the device',
    {},
    { assessment, zodavAvavi, training: { ...training, ...study } },
    { ...NO_PROGRESS, packingList: ['1'], ...study },
  ],
  [
    'keeps all groups when the first one fails',
    { [`${info}/assessment`]: refusal(500) },
    held,
    { ...NO_PROGRESS, packingList: ['1'], ...study },
  ],
  [
    'accepts a new account without any group',
    {
      [`${info}/assessment`]: refusal(404),
      [`${info}/zodavavavi`]: refusal(404),
      [`${info}/training`]: refusal(404),
    },
    { assessment: null, zodavAvavi: null, training: null },
    { ...NO_PROGRESS, ...study },
  ],
  [
    'keeps the previous value of a group that fails to load, checklists included',
    { [`${info}/zodavavavi`]: refusal(500), [`${info}/training`]: refusal(500) },
    { ...held, assessment },
    study,
  ],
])('%s', async (_, changed, expected, initialized) => {
  expect(await load({ ...answers, ...changed })).toEqual([expected, [initialized]])
})

test('loads the progress stored on the device for a guest, without the lists that only the store has', async () => {
  // Replaces the records from beforeEach, so the flashcards are back to their default. The texts
  // parse to a list and a number: '["w1"]' becomes ['w1'] and '2' becomes 2.
  keep({ LOCAL_WORKOUTS_COMPLETED: '["w1"]', LOCAL_CURRENT_WORKOUT_WEEK: '2' })
  const progress = {
    ...study,
    storedFlashcardData: {},
    workoutWeeksCompleted: [],
    completedWorkoutData: ['w1'],
    exercisesComplete: 0,
    workoutWeekExpiration: null,
    currentWorkoutWeek: 2,
  }
  expect(await load({}, null)).toEqual([
    { assessment: null, zodavAvavi: null, training: progress },
    [progress],
  ])
})

test('keeps the progress of the device when its store fails', async () => {
  // Every read fails, so the restored progress must lack the four study records altogether.
  // Restoring their empty defaults would overwrite what is already there.
  jest.spyOn(LocalStorageService, 'get').mockRejectedValue(new Error('Locked'))
  expect(await load(answers)).toEqual([
    { assessment, zodavAvavi, training },
    [{ ...NO_PROGRESS, packingList: ['1'] }],
  ])
})

test('keeps the reference of an unchanged record', async () => {
  const { run, store } = startProfile({}, { 'GET /user/users/u1': { id: 'u1', roles: ['dep'] } })
  const load = () => run(() => runAsyncSaga(userActions.GET_LOGGED_IN_USER))
  await load()
  const { user } = store.getState()
  await load()
  expect(user.loggedInUser?.roles).toEqual(['dep'])
  // The second load brings an equal record in a new object. Comparing by identity shows that the
  // slice kept its whole state, so selectors on it see no change.
  expect(store.getState().user).toBe(user)
})

test('a user whose access token is missing is no guest', async () => {
  const loggedInUser = { id: 'u1' }
  const answers = { 'GET /user/users/u1': new Error('offline') }
  const { run, store } = startProfile({ loggedInUser }, answers, null)
  const payload = { refreshToken: token(600) }
  // The session has only a refresh token, which is still enough to identify the user. The load
  // therefore asks the backend and fails offline; treated as a guest, it would have set the user
  // to null.
  store.dispatch({ type: successType(authActions.LOGIN_WITH_BIOMETRICS), payload } as Action)
  await expect(run(() => runAsyncSaga(userActions.GET_LOGGED_IN_USER))).rejects.toThrow()
  expect(store.getState().user.loggedInUser).toBe(loggedInUser)
})

test('a new role reloads what depends on it', async () => {
  const answers: Answers = { 'GET /user/users/u1': { id: 'u1', roles: ['general'] } }
  const { run, actions } = startProfile({}, answers)
  const dependent = ['GET_FEATURE_TOGGLES', 'GET_LOGGED_IN_USER_DATA', 'GET_ALL_RECOMMENDATIONS']
  const reloads = async () => {
    // Emptied before each load, so that only the actions of that load count.
    actions.length = 0
    await run(() => runAsyncSaga(userActions.GET_LOGGED_IN_USER))
    const types = actions.map(({ type }) => type)
    // Filtering the fixed list makes the result independent of the order in which the actions were
    // dispatched.
    return dependent.filter((type) => types.includes(type))
  }
  // The first load has no earlier user to compare with, so it triggers no reload even though the
  // roles are new to the store.
  expect(await reloads()).toEqual([])
  answers['GET /user/users/u1'] = { id: 'u1', roles: ['general', 'dep'] }
  expect(await reloads()).toEqual(dependent)
  // The same two roles arrive again in a new array, so this also checks that they are compared by
  // content.
  expect(await reloads()).toEqual([])
})

// Each row has the request type, its path, the answer before the save, the answer after it, the
// action that reports the save and the state field to check.
test.each<[string, string, unknown, unknown, Action<{ payload: unknown }>, keyof UserState]>([
  [
    userActions.GET_LOGGED_IN_USER,
    'user/users/u1',
    { id: 'u1', firstName: 'Ann' },
    { id: 'u1', firstName: 'Bea' },
    { type: 'UPDATE_USER_SUCCESS', payload: { user: { id: 'u1', firstName: 'Bea' } } },
    'loggedInUser',
  ],
  [
    userActions.GET_CHECKED_IN_EVENTS,
    'user/users/u1/events',
    [],
    [{ eventId: 'e1' }],
    { type: 'CHECK_USER_INTO_EVENT_SUCCESS', payload: { checkedInEvent: { eventId: 'e1' } } },
    'checkedInEvents',
  ],
])('an answer to %s that is older than a save does not undo it', async (...row) => {
  const [type, path, older, newer, save, field] = row
  const { run, store, answers } = startProfile({}, { [`GET /${path}`]: older })
  // Not awaited yet: the load starts with the older answer, and the save is dispatched while it is
  // still running. The backend's answer is swapped in between, so a repeated request gets the
  // newer data.
  const loading = run(() => runAsyncSaga(requestType(type)))
  answers[`GET /${path}`] = newer
  store.dispatch(save)
  await loading
  expect(store.getState().user[field]).toEqual(newer)
})

test('ignores a response that arrives after sign-out', async () => {
  const { run, store } = startProfile({}, { 'GET /user/users/u1': { id: 'u1' } })
  const loading = run(() => runAsyncSaga(userActions.GET_LOGGED_IN_USER))
  // Signs out while the request is still running. Its answer then belongs to a user who is no
  // longer signed in, and the field has to stay null.
  store.dispatch({ type: 'CLEAR_AUTH_SUCCESS', payload: {} })
  await loading
  expect(store.getState().user.loggedInUser).toBeNull()
})
