/*
 * Tests the questionnaire in two layers. The first tests call the flow functions directly and hand
 * each returned flow to the next call. The later ones start the feature with its store and sagas,
 * send requests, and look at the screens opened, the state and the calls to the server.
 */
import { NavigationService } from '#/core/navigation/NavigationService'
import { navigationActions } from '#/core/navigation/requests'
import {
  continueFlow,
  type Flow,
  goBackInFlow,
  nextStepsOf,
  progressOf,
  startFlow,
  stateOf,
} from '#/home/questionnaire/flow'
import { type AppQuestion, appQuestions, appQuestionsActions } from '#/home/questionnaire/slice'
import { appQuestionSagas } from '#/home/questionnaire/tasks'
import { UserState, user } from '#/profile/slice'
import { userSagas } from '#/profile/tasks/userSagas'
import { startFeature } from '#/testing/startFeature'

/**
 * Kept in a variable so that a test can plant a record in it. Jest lets a mock factory refer to an
 * outer variable only if its name starts with `mock`.
 */
const mockSecure = jest.requireActual('#/testing/memoryStore').memoryStore()
jest.mock('#/platform/keyValueStore', () => ({
  keyValueStore: jest.requireActual('#/testing/memoryStore').memoryStore().store,
}))
jest.mock('#/platform/secureStore', () => ({
  // A getter, because Jest moves the mocks above the imports: reading `mockSecure` while the
  // modules load would come before its assignment.
  get secureStore() {
    return mockSecure.store
  },
}))

const { CHECK_APP_QUESTION_ANSWERS, SET_APP_QUESTION_ANSWERS } = appQuestionsActions
const QUESTIONS = 'GET /app-questions?populate=nextSteps'

const ask = (key: string, more: Partial<AppQuestion> = {}): AppQuestion => ({
  key,
  title: key,
  type: 'radio-select',
  ...more,
})
/**
 * `member` inserts `number` directly, `family` only by way of `flight`; the tests on going back
 * rely on this difference.
 */
const role = ask('user-role', {
  followUpQuestions: {
    family: ['flight'],
    special: ['code', 'component'],
    member: ['component', 'number'],
  },
  nextSteps: [
    { text: 'Create an account', answerKey: 'family', showIfNotLoggedIn: true },
    { text: 'Refer someone to the Valdren', answerKey: 'family', showIfMissingRole: 'dep' },
  ],
})
const flight = ask('flight', { followUpQuestions: { yes: ['number'] } })
/**
 * Inserted questions follow the order of this list, not that of the keys that call for them:
 * `special` would give `component` before `code`.
 */
const followUpQuestions = [ask('component'), flight, ask('number'), ask('code')]
const loaded = { initialQuestions: [role], followUpQuestions }

const keysOf = ({ questions }: Flow) => questions.map(({ key }) => key).join(' ')

test('answers insert questions, which going back takes out again', () => {
  const answers = { 'user-role': 'family', flight: 'yes' }
  const start = startFlow(loaded, null)
  const second = continueFlow(start, answers, loaded, null)
  const third = continueFlow(second, answers, loaded, null)
  expect(keysOf(third)).toBe('user-role flight number')
  // At position 1 `flight` may still insert questions, so the result is 100 * (1 - 0.75) = 25. At
  // position 2 only `number` is left, which inserts none, so it is 100 * 2 / 3.
  expect([start, second, third].map(progressOf)).toEqual([0, 25, 200 / 3])
  expect(keysOf(goBackInFlow(third))).toBe('user-role flight')
  expect(startFlow(loaded, stateOf(third))).toEqual(third)

  const end = continueFlow(third, answers, loaded, null)
  expect(end.questionnaireCompleted).toBe(true)
  // Finished, or with a question that is gone: both start over.
  const shorter = { ...loaded, followUpQuestions: [flight] }
  // `end` stands at position 3 of three questions, where there is none, and `shorter` lacks
  // `number`, so one stored key is not found.
  expect([startFlow(loaded, stateOf(end)), startFlow(shorter, stateOf(third))]).toEqual([
    start,
    start,
  ])
})

test('going back keeps a question that an earlier answer to another one had inserted', () => {
  const family = { 'user-role': 'family', flight: 'yes' }
  const member = { 'user-role': 'member' }
  const atNumber = continueFlow(
    continueFlow(startFlow(loaded, null), family, loaded, null),
    family,
    loaded,
    null,
  )
  // Going back leaves the entries in `addedQuestions`, so position 1 still says that `flight`
  // inserted `number`.
  const atRole = goBackInFlow(goBackInFlow(atNumber))
  const atNumberAgain = continueFlow(
    continueFlow(atRole, member, loaded, null),
    member,
    loaded,
    null,
  )
  // `component` now stands at position 1 and inserts nothing. Leaving it replaced the old entry
  // with an empty one; otherwise this step back would remove the `number` that `member` inserted.
  expect(keysOf(goBackInFlow(atNumberAgain))).toBe('user-role component number')
})

test('only recruiters get the questions about recruiting', () => {
  const start = startFlow(loaded, null)
  const answers = { 'user-role': 'role-special' }
  const special = { ...role, followUpQuestions: { 'role-special': ['code'] } }
  const flow = { ...start, questions: [special] }
  // The answer stays the same and only the roles differ: without that of a recruiter the
  // questionnaire ends at once and inserts nothing.
  const after = (roles: string[]) => continueFlow(flow, answers, loaded, { roles })
  expect(after(['general']).questionnaireCompleted).toBe(true)
  expect(keysOf(after(['recruiter']))).toBe('user-role code')
})

test('next steps depend on the answers and the user', () => {
  const steps = (user: { roles: string[] } | null) =>
    nextStepsOf([role], { 'user-role': 'family' }, user).map(({ text }) => text.split(' ')[0])
  // The answer selects both steps; being logged in removes the first, and having the role `dep`
  // the second.
  expect(steps(null)).toEqual(['Create', 'Refer'])
  expect(steps({ roles: ['general'] })).toEqual(['Refer'])
  expect(steps({ roles: ['dep'] })).toEqual([])
})

/**
 * Each call makes a new store, while the mocked device stores live on. That is how a second start
 * finds what the first one saved.
 */
function start(email?: string) {
  const person = { id: 'u1', email, roles: ['general'] }
  return startFeature({
    slices: { appQuestions, user },
    state: { user: UserState({ loggedInUser: person as never }) },
    tasks: [appQuestionSagas, userSagas],
    answers: { [QUESTIONS]: [role, ...followUpQuestions] },
  })
}

test('it opens by itself until it was closed once, also when a stored record is damaged', async () => {
  // Cut off in the middle, so it cannot be parsed as JSON; it has to count like no record at all.
  mockSecure.records.set('APP_QUESTION_ANSWERS', '{"user-role')
  const first = start()
  // The questions may arrive late, when a guest has gone on to log in.
  const route = jest.spyOn(NavigationService, 'getCurrentRoute')
  route.mockReturnValue({ key: '', name: 'LoginPage' })
  await first.request(CHECK_APP_QUESTION_ANSWERS)
  // Work may go on after the request has resolved, so the test waits before it claims that nothing
  // was opened.
  await new Promise((resolve) => setTimeout(resolve, 20))
  expect(first.opened()).toEqual([])
  route.mockRestore()
  // With the login page no longer reported as the current route, the next navigation opens what
  // was held back.
  first.store.dispatch({ type: navigationActions.AFTER_NAVIGATE })
  expect(first.opened()).toEqual([['QuestionnaireModal', undefined]])

  const questionnaireState = stateOf(startFlow(loaded, null))
  const answers = { 'user-role': 'family' }
  await first.request(SET_APP_QUESTION_ANSWERS, {
    answers,
    questionnaireCompleted: false,
    questionnaireState,
  })
  // The saved progress counts as having seen the questionnaire, although it is not completed.
  const second = start()
  await second.request(CHECK_APP_QUESTION_ANSWERS)
  await new Promise((resolve) => setTimeout(resolve, 20))
  expect(second.opened()).toEqual([])
  expect(second.store.getState().appQuestions.toObject()).toMatchObject({
    answers,
    questionnaireState,
    initialQuestions: [role],
  })
})

test('recruiters request their role, for which they need an e-mail address', async () => {
  const answers = { 'user-role': 'role-special', 'billet-code': ' r1', 'recruiter-component': '' }
  const finish = async (email?: string) => {
    const { request, sent } = start(email)
    await request(SET_APP_QUESTION_ANSWERS, { answers, questionnaireCompleted: true })
    await new Promise((resolve) => setTimeout(resolve, 20))
    return sent()
  }
  // Without an address neither the role request nor the profile update is sent.
  expect(await finish()).toEqual([])
  // The code ` r1` is sent trimmed and in upper case, and the empty component is left out of the
  // update.
  expect(await finish('a@demo.test')).toEqual([
    ['POST /user/users/createRoleRequest', undefined],
    ['PUT /user/users/u1', { recruiterCode: 'R1' }],
  ])
})
