import { waitFor } from '@testing-library/react-native'
import { authActions } from '#/core/auth/actions'
import { type AddErrorAction, commonActions } from '#/core/common/actions'
import { navigationActions } from '#/core/navigation/requests'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { type Action, successType } from '#/core/requests/requestType'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import { followedFlightSagas } from '#/flights/followed/tasks'
import { flightActions } from '#/flights/requests'
import { FlightState, flight } from '#/flights/slice'
import { flightSagas } from '#/flights/tasks'
import { bmtActions } from '#/flights/weeks/requests'
import { bmt } from '#/flights/weeks/slice'
import { bmtWeekSagas } from '#/flights/weeks/tasks'
import { answerRequests } from '#/testing/services'
import { startStore } from '#/testing/store'
import { token } from '#/testing/token'

const { SELECT_FLIGHT, FETCH_FOLLOWED_FLIGHTS } = flightActions

const entry = { id: 3, name: '412', squadron: { name: 'Second' }, fromRqdApi: false, bmtphotos: [] }
const kept = { id: 3, name: '412', squadronName: 'Second', fromRqdApi: false }

/** The app with services that answer by the path of the request, query included. */
function start(answers: Record<string, unknown>) {
  const sent = answerRequests(({ url }) => {
    const path = url.replace(/^https:\/\/[^/]+(\/api)?/, '')
    return path in answers ? { body: JSON.stringify({ data: answers[path] }) } : { status: 404 }
  })
  const lists = [flightSagas, followedFlightSagas, bmtWeekSagas]
  const { store, actions, run } = startStore({ flight, bmt }, ...lists)
  return {
    run,
    dispatch: store.dispatch,
    signIn: (id: string) =>
      store.dispatch({
        type: successType(authActions.LOGIN_LOCAL),
        payload: { token: token(600, { id }) },
      } as Action),
    flights: () => store.getState().flight,
    weeks: () => store.getState().bmt.BMTWeeks,
    asked: (what: string) => sent.filter(({ url }) => url.includes(what)).length,
    opened: () =>
      actions
        .filter(({ type }) => type === navigationActions.NAVIGATE)
        .map((action) => (action as Action<{ params: unknown }>).params),
    errors: () =>
      actions
        .filter(({ type }) => type === commonActions.ADD_ERROR)
        .map((action) => action as AddErrorAction)
        .filter(({ id }) => id !== bmtActions.FETCH_BMT_WEEKS)
        .map(({ error }) => error),
  }
}

const FLIGHT = '/flights-v2/3?populate=*'

const landing = (analytics: object) => ({
  route: 'menuTab',
  params: { screen: 'BmtLanding', initial: false, params: { analytics } },
})

test.each<[string, object | null, unknown, object | null, object]>([
  ['by its id', { id: 3 }, entry, kept, { fromRqdApi: false, flightName: '412' }],
  ['by its search id', { searchId: 'flightsv2_3' }, entry, kept, { flightName: '412' }],
  [
    'that lacks what it should have',
    { id: '3' },
    { id: 3, name: { odd: true }, squadron: null, fromRqdApi: 'no' },
    { id: 3, squadronName: '', fromRqdApi: true },
    { fromRqdApi: true },
  ],
  ['that stands as an example', null, entry, null, { fromRqdApi: false }],
])('a flight %s is loaded, and then its page opens', async (_, record, answer, held, analytics) => {
  const app = start({ [FLIGHT]: answer })
  app.dispatch(request(SELECT_FLIGHT, { flight: record }, noLoadingOverlay))
  await waitFor(() =>
    expect(app.opened()).toMatchObject([landing(expect.objectContaining(analytics))]),
  )
  expect(app.flights().flight).toEqual(held)
  expect(app.flights().recent).toEqual(held ? [held] : [])
})

test.each<[string, object, Record<string, unknown>]>([
  ['does not exist', { id: 4 }, { [FLIGHT]: entry }],
  ['nobody names', { title: 'New photos' }, { [FLIGHT]: entry }],
  ['comes as a list', { id: 3 }, { [FLIGHT]: [entry] }],
])('a flight that %s opens nothing', async (_, record, answers) => {
  const app = start(answers)
  app.dispatch(request(SELECT_FLIGHT, { flight: record }, noLoadingOverlay))
  await waitFor(() => expect(app.errors()).toEqual(['Error selecting flight']))
  expect(app.opened()).toEqual([])
  expect(app.flights()).toEqual(FlightState())
})

test('a flight that is overtaken by a notification stays closed', async () => {
  const app = start({ [FLIGHT]: entry })
  const selecting = app.run(() => runAsyncSaga(SELECT_FLIGHT, { flight: { id: 3 } }))
  app.dispatch(
    request(navigationActions.HANDLE_NOTIFICATION_NAVIGATION, { notification: { data: {} } }),
  )
  await selecting
  expect([app.opened(), app.flights()]).toEqual([[], FlightState()])
})

test('who signs out while flights load leaves none to the next', async () => {
  const next = (answer: unknown) => ({
    get() {
      app.signIn('next')
      return answer
    },
    enumerable: true,
  })
  const query = '/flights-v2?filters[id][$in][0]=3'
  const answers = Object.defineProperties<Record<string, unknown>>(
    { '/flights/': [{ flightId: '3' }] },
    { [FLIGHT]: next(entry), [query]: next([entry]) },
  )
  const app = start(answers)
  app.signIn('first')
  await app.run(() => runAsyncSaga(SELECT_FLIGHT, { flight: { id: 3 } }))
  app.signIn('first')
  await app.run(() => runAsyncSaga(FETCH_FOLLOWED_FLIGHTS))
  expect([app.opened(), app.errors()]).toEqual([[], []])
  expect(app.flights()).toEqual(FlightState())
})

test('the five flights opened last are kept, each once', () => {
  const open = (state: FlightState, id: number | null) =>
    flight(state, {
      type: successType(SELECT_FLIGHT),
      payload: { flight: id && { ...kept, id } },
    } as Action)
  const { recent } = [1, 2, 3, 4, 5, 6, 3, null].reduce(open, FlightState())
  expect(recent.map(({ id }) => id)).toEqual([3, 6, 5, 4, 2])
})

test('followed flights are those that the content service still has', async () => {
  const follows = [{ flightId: '3' }, { flightNumber: '387' }, { flightId: '9' }]
  const query = '/flights-v2?filters[id][$in][0]=3&filters[id][$in][1]=9'
  const answers: Record<string, unknown> = { '/flights/': follows, [query]: [entry, null] }
  const app = start(answers)
  const fetch = () => app.run(() => runAsyncSaga(FETCH_FOLLOWED_FLIGHTS))
  await fetch()
  const held = app.flights()
  expect(held).toMatchObject({ followedFlights: follows, cmsFollowedFlights: [kept] })

  answers[query] = { odd: true }
  await expect(fetch()).rejects.toBe('Error getting followed flights')
  expect(app.flights()).toBe(held)

  answers['/flights/'] = []
  const before = app.asked('flights')
  await fetch()
  expect(app.flights().cmsFollowedFlights).toEqual([])
  expect(app.asked('flights')).toBe(before + 1)
})

test('the training weeks are read until two follow the introduction', async () => {
  const path = '/bmt-weeks?sort=order:asc&populate=deep'
  const weeks = [1, 2, 3].map((order) => ({ id: order, order, title: `Week ${order}` }))
  const answers: Record<string, unknown> = { [path]: weeks.slice(0, 2) }
  const app = start(answers)
  const fetch = () => app.run(() => runAsyncSaga(bmtActions.FETCH_BMT_WEEKS))
  await fetch()
  answers[path] = weeks
  await fetch()
  await fetch()
  expect(app.asked('bmt-weeks')).toBe(2)
  expect(app.weeks()).toEqual(weeks)
})
