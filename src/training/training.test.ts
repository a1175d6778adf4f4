/*
 * Runs the training tasks against a real store with faked answers from the network and faked
 * device modules. Most tests send a request through startFeature and then look at one of its
 * traces: the state, the toasts, the errors or the calls sent. The last ones check pure functions
 * and selectors on a state made by hand. The engagement and permission tasks run along, since
 * reports and the calendar depend on them.
 */
import { waitFor } from '@testing-library/react-native'
import { packingList } from '#/core/cms/operations/training'
import { commonActions } from '#/core/common/actions'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { permissions as permissionSlice } from '#/core/permissions/slice'
import { permissionSagas } from '#/core/permissions/tasks'
import { request } from '#/core/requests/request'
import type { RootState } from '#/core/store/state'
import { sendRequest } from '#/messaging/requests'
import { calendar } from '#/platform/calendar'
import { permissions } from '#/platform/permissions'
import { secureStore } from '#/platform/secureStore'
import { UserState, user } from '#/profile/slice'
import { memoryStore } from '#/testing/memoryStore'
import { type Answers, startFeature } from '#/testing/startFeature'
import { reportEngagement } from '#/training/engagement/requests'
import { engagementSagas } from '#/training/engagement/tasks'
import { selectAwaitingTrainingCategories } from '#/training/menuTree'
import type { ResourceCategory } from '#/training/records'
import { awaitingTrainingActions as actions } from '#/training/requests'
import {
  selectPackingListsItemCount,
  selectQuestionCategories,
  selectQuestionCountsByCategory,
  shouldShowDashboardSelector,
} from '#/training/selectors'
import { AwaitingTrainingState, awaitingTraining } from '#/training/slice'
import { awaitingTrainingSagas } from '#/training/tasks/awaitingTrainingSagas'

/**
 * Without arguments this is a guest with no progress. The person fills the user slice, the
 * progress fills the training slice, and the answers replace the network by method and path.
 */
const start = (answers: Answers = {}, person: object = {}, progress: object = {}) =>
  startFeature({
    slices: { awaitingTraining, user, permissions: permissionSlice },
    state: {
      user: UserState(person),
      awaitingTraining: AwaitingTrainingState(progress),
    } as Partial<RootState>,
    tasks: [awaitingTrainingSagas, engagementSagas, permissionSagas],
    answers,
  })

/**
 * The role 'dep' is what makes this user one whose engagement is reported; the test below uses
 * 'general' for the opposite.
 */
const member = { loggedInUser: { id: 'u1', roles: ['dep'] } }

// The spies sit on modules that all tests here share, so a permission or calendar faked in one
// test would reach the next.
afterEach(() => jest.restoreAllMocks())

test('two cards marked in quick succession are both learned, whatever was stored', async () => {
  const { store: device, records } = memoryStore()
  // Text that is no JSON has to count as an empty record, or no card could be saved on this device
  // again.
  records.set('LOCAL_COMPLETED_FLASHCARDS', '{broken')
  jest.spyOn(secureStore, 'get').mockImplementation(device.get)
  jest.spyOn(secureStore, 'set').mockImplementation(device.set)
  const { request: run, store } = start()
  const learn = (slug: string) => run(actions.SAVE_FLASHCARD_SLUG, { slug, category: 'ranks' })
  // All three saves start before any has ended. If each wrote what it had read at its start, the
  // last would erase the others; the repeated 'a' must not appear twice.
  await Promise.all([learn('a'), learn('b'), learn('a')])
  expect(store.getState().awaitingTraining.completedFlashcards).toEqual({ ranks: ['a', 'b'] })

  await run(actions.RESET_FLASHCARD_CATEGORY_PROGRESS, 'ranks')
  // Read from the device this time, as the state alone would not show that the reset was stored.
  expect(JSON.parse(records.get('LOCAL_COMPLETED_FLASHCARDS') ?? '')).toEqual({ ranks: [] })
})

describe('the start date in the calendar', () => {
  // Noon, as the profile page stores a day.
  const training = { trainingStartDate: Date.UTC(2027, 6, 15, 12) }
  const person = { ...member, userData: { training } }
  const own = { id: 'own', title: 'Mine', isOwned: true, isDefault: false }

  // Fakes the phone: the answer to the permission, its calendars and the events already in them.
  // Returns the spy for adding, by which a test sees what was written.
  const prepare = (status: 'granted' | 'denied', calendars = [own], events: object[] = []) => {
    jest.spyOn(permissions, 'ask').mockResolvedValue(status)
    jest.spyOn(calendar, 'calendars').mockResolvedValue(calendars)
    jest.spyOn(calendar, 'events').mockResolvedValue(events as never)
    return jest.spyOn(calendar, 'add').mockResolvedValue('1')
  }

  test('lasts all of its day', async () => {
    const add = prepare('granted')
    const { request: run, toasts } = start({}, person)
    await run(actions.ADD_START_DATE_TO_CALENDAR)
    // The stored noon is cut back to midnight in UTC, and the event ends on the date on which it
    // starts.
    const date = '2027-07-15T00:00:00.000Z'
    const event = { title: 'BMT Start Date', startDate: date, endDate: date, allDay: true }
    expect(add).toHaveBeenCalledWith('own', event)
    expect(toasts()).toEqual(['Added BMT Start Date to your calendar'])
  })

  test('is added once', async () => {
    const add = prepare('granted', [own], [{ title: 'BMT Start Date' }])
    const { request: run, toasts } = start({}, person)
    await run(actions.ADD_START_DATE_TO_CALENDAR)
    expect(add).not.toHaveBeenCalled()
    // A date that is already there brings neither a second event nor a message.
    expect(toasts()).toEqual([])
  })

  test('needs a calendar and the permission', async () => {
    prepare('granted', [])
    const { request: run, toasts } = start({}, person)
    await run(actions.ADD_START_DATE_TO_CALENDAR)
    expect(toasts()).toEqual(['No calendars found on device.'])

    // Spying on a method again gives the same spy, so this one also counts the calls after the
    // permission is granted below.
    const add = prepare('denied')
    await expect(run(actions.ADD_START_DATE_TO_CALENDAR)).rejects.toMatchObject({
      title: 'Calendar services are disabled',
    })
    // Allowed in the phone's settings since.
    prepare('granted')
    await run(actions.ADD_START_DATE_TO_CALENDAR)
    // One call in total: the run without a calendar and the refused one added nothing.
    expect(add).toHaveBeenCalledTimes(1)
  })
})

test('only members who wait for training are reported', async () => {
  // Opening this page is itself reported, so it comes first in the list of calls below.
  const open = navigate(NAV_ROUTES.DEP_MENU_PAGE)
  const path = 'PUT /user/users/u1/info/engagement'
  const { store, sent } = start({}, member)
  store.dispatch(open)
  store.dispatch(request(actions.INITIALIZE_STATE, {}))
  // A message counts once, also when it is sent again after a 401 or from the offline queue.
  const message = sendRequest('r1', 'CHATROOM', 'Hi')
  // The first is the message itself, the other two are repeats of it, and only one 'sentMessage'
  // may result.
  for (const again of [{}, { repeats: 1 }, { meta: { isRetry: true } }])
    store.dispatch({ ...message, ...again })
  // Nothing returns a promise for these reports, so the test lets the pending steps run before it
  // looks.
  await new Promise(setImmediate)
  expect(sent()).toEqual([
    [path, { type: 'openedAtpPage' }],
    [path, { type: 'openedApp' }],
    [path, { type: 'sentMessage' }],
  ])

  // The same user and the same page with another role: the role alone decides.
  const other = start({}, { loggedInUser: { id: 'u1', roles: ['general'] } })
  other.store.dispatch(open)
  await new Promise(setImmediate)
  expect(other.sent()).toEqual([])
})

test('a report fails silently, and each of two equal ones waits for the network', async () => {
  // The kind of error that fetch throws without a connection, as opposed to an answer with an
  // error status.
  const cutOff = new TypeError('Network request failed')
  const { store, errors } = start({ 'PUT /user/users/u1/info/engagement': cutOff }, member)
  store.dispatch({ type: commonActions.OFFLINE })
  store.dispatch(navigate(NAV_ROUTES.DEP_MENU_PAGE))
  for (const type of ['completedWorkouts', 'completedWorkouts'] as const)
    store.dispatch(reportEngagement(type))
  await waitFor(() => expect(errors()).toEqual([['Error reporting engagement', false]]))
  // An item on its way to the service is still in the queue, so it has to be left out of the
  // count.
  const waiting = store.getState().offlineQueue.queuedItems.filter(({ isSending }) => !isSending)
  expect(waiting.size).toBe(2)
  // By the key of its item, the backend recognises it when it is sent again.
  const { headers } = jest.mocked(fetch).mock.lastCall?.[1] ?? {}
  // The key contains the id of the waiting item, which keeps two reports with the same content
  // apart.
  expect(Object(headers)['Idempotency-Key']).toBe(`u1/${waiting.first()?.id}/LOG_ATP_ACTION`)
})

test("a report waits until its user's record has loaded", async () => {
  // Signed in or not can't be told yet, as there is no user record to take an id or a role from.
  const { store, sent } = start({}, { loggedInUser: null })
  store.dispatch(reportEngagement('completedWorkouts'))
  await new Promise(setImmediate)
  expect(sent()).toEqual([])
  // The report is held in the queue and not dropped, so it can go out once the record is there.
  expect(store.getState().offlineQueue.queuedItems.size).toBe(1)
})

test('items to pack have texts as ids, also where the content service numbers them', () => {
  const items = [
    { id: 7, name: 'Socks' },
    { id: 'soap', name: 'Soap' },
  ]
  // The number 7 becomes the text '7', while an id that is a text stays as it is. Ticked items are
  // saved as lists of texts, which a number would never match.
  expect(packingList({ title: 'Clothes', items }).items?.map(({ id }) => id)).toEqual(['7', 'soap'])
})

test('questions are counted by category, named after the first of each', () => {
  const question = (category: string, displayName: string) => ({
    questionCategory: { category, displayName },
  })
  // 'b' comes first and twice, under two names; the last question has no category and must not be
  // counted or break the selectors.
  const questions = [question('b', 'B'), question('a', 'A'), question('b', 'Other'), {}]
  // Only the first list counts: its two items make 2, the one of the read-only list is left out,
  // and a list without items adds nothing.
  const packingLists = [{ items: [{}, {}] }, { readOnly: true, items: [{}] }, {}]
  const state = start({}, {}, { questions, packingLists }).store.getState()
  // The order is that of first appearance, not of the alphabet, and 'Other' is ignored because 'B'
  // came before it.
  expect(selectQuestionCategories(state)).toEqual([
    { categorySlug: 'b', displayName: 'B' },
    { categorySlug: 'a', displayName: 'A' },
  ])
  expect(selectQuestionCountsByCategory(state)).toEqual({ a: 1, b: 2 })
  expect(selectPackingListsItemCount(state)).toBe(2)
})

test('guests see no weight log in the menu, and the dashboard only with progress', () => {
  // Flattens the menu into ids, each entry before its subentries, so that a difference at any
  // depth shows.
  const ids = (nodes: readonly ResourceCategory[]): string[] =>
    nodes.flatMap(({ id, subCategories = [] }) => [id, ...ids(subCategories)])
  const guest = start().store.getState()
  const signedIn = start({}, member).store.getState()
  const all = ids(selectAwaitingTrainingCategories(signedIn))
  expect(all).toContain('WEIGHT_TRACKING')
  // Compares the whole menu in order: apart from the weight log, guests must not lose or gain an
  // entry.
  expect(ids(selectAwaitingTrainingCategories(guest))).toEqual(
    all.filter((id) => id !== 'WEIGHT_TRACKING'),
  )

  expect(shouldShowDashboardSelector(signedIn)).toBe(true)
  expect(shouldShowDashboardSelector(guest)).toBe(false)
  // Still a guest, but one ticked item is progress enough.
  const ticked = start({}, {}, { packingList: ['socks'] }).store.getState()
  expect(shouldShowDashboardSelector(ticked)).toBe(true)
})
