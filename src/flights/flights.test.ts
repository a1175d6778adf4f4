import { waitFor } from '@testing-library/react-native'
import { NavigationService } from '#/core/navigation/NavigationService'
import { navigationActions } from '#/core/navigation/requests'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { type Action, successType } from '#/core/requests/requestType'
import { followedFlightSagas } from '#/flights/followed/tasks'
import { flightActions } from '#/flights/requests'
import { FlightState, flight } from '#/flights/slice'
import { flightSagas } from '#/flights/tasks'
import { bmtActions } from '#/flights/weeks/requests'
import { bmt } from '#/flights/weeks/slice'
import { bmtWeekSagas } from '#/flights/weeks/tasks'
import { type Answers, refusal, startFeature } from '#/testing/startFeature'

const { SELECT_FLIGHT, FETCH_FOLLOWED_FLIGHTS } = flightActions

const entry = { id: 3, name: '412', squadron: { name: 'Second' }, fromRqdApi: false }
const kept = { id: 3, name: '412', squadronName: 'Second', fromRqdApi: false }

const start = (answers: Answers, access?: null) =>
  startFeature({
    slices: { flight, bmt },
    tasks: [flightSagas, followedFlightSagas, bmtWeekSagas],
    answers,
    access,
  })

const WEEKS = 'GET /bmt-weeks?sort=order:asc&populate=deep'
const FLIGHT = 'GET /flights-v2/3?populate=*'

const FOLLOWS_412: Answers = {
  'GET /flights/': [{ flightId: '3' }],
  'GET /flights-v2?filters[id][$in][0]=3': [entry],
}

const landing = (params: object) => ['menuTab', { screen: 'BmtLanding', initial: false, params }]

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
  app.store.dispatch(request(SELECT_FLIGHT, { flight: record }, noLoadingOverlay))
  await waitFor(() => expect(app.opened()).toMatchObject([landing({ flight: held, analytics })]))
  expect(app.store.getState().flight.recent).toEqual(held ? [held] : [])
})

test.each<[string, object, Answers]>([
  ['does not exist', { id: 4 }, { [FLIGHT]: entry }],
  ['nobody names', { title: 'New photos' }, { [FLIGHT]: entry }],
  ['comes as a list', { id: 3 }, { [FLIGHT]: [entry] }],
])('a flight that %s opens nothing', async (_, record, answers) => {
  const app = start(answers)
  app.store.dispatch(request(SELECT_FLIGHT, { flight: record }, noLoadingOverlay))
  await waitFor(() => expect(app.errors()).toContainEqual(['Error selecting flight', true]))
  expect(app.opened()).toEqual([])
  expect(app.store.getState().flight).toEqual(FlightState())
})

test('a flight that is overtaken by a notification stays closed', async () => {
  const app = start({ [FLIGHT]: entry })
  const selecting = app.request(SELECT_FLIGHT, { flight: { id: 3 } })
  app.store.dispatch(
    request(navigationActions.HANDLE_NOTIFICATION_NAVIGATION, { notification: { data: {} } }),
  )
  await selecting
  expect([app.opened(), app.store.getState().flight]).toEqual([[], FlightState()])
})

test('a flight stays closed when the list was left before it loaded', async () => {
  const state = jest.spyOn(NavigationService, 'getRootState')
  const routes = ['menuTab', 'homeTab'].map((name) => ({ key: name, name }))
  const select = (index: number) =>
    state.mockReturnValue({ index, routes, routeNames: ['menuTab', 'homeTab'] } as never)
  select(0)
  const leave = () => {
    select(1)
    return entry
  }
  const app = start({ [WEEKS]: [], [FLIGHT]: leave })
  await app.request(SELECT_FLIGHT, { flight: { id: 3 } })
  state.mockRestore()
  expect([app.opened(), app.store.getState().flight]).toEqual([[], FlightState()])
})

test('who signs out while flights load leaves none to the next', async () => {
  const answerNextUser = (answer: unknown) => () => {
    app.signIn('next')
    return answer
  }
  const app = start({
    [WEEKS]: [],
    [FLIGHT]: answerNextUser(entry),
    'GET /flights/': [{ flightId: '3' }],
    'GET /flights-v2?filters[id][$in][0]=3': answerNextUser([entry]),
  })
  app.signIn('first')
  await app.request(SELECT_FLIGHT, { flight: { id: 3 } })
  app.signIn('first')
  await app.request(FETCH_FOLLOWED_FLIGHTS)
  expect([app.opened(), app.errors()]).toEqual([[], []])
  expect(app.store.getState().flight).toEqual(FlightState())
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
  const query = 'GET /flights-v2?filters[id][$in][0]=3&filters[id][$in][1]=9'
  const answers: Answers = { 'GET /flights/': follows, [query]: [entry, null] }
  const app = start(answers)
  const fetch = () => app.request(FETCH_FOLLOWED_FLIGHTS)
  await fetch()
  const held = app.store.getState().flight
  expect(held).toMatchObject({ followedFlights: follows, cmsFollowedFlights: [kept] })

  answers[query] = { odd: true }
  await expect(fetch()).rejects.toBe('Error getting followed flights')
  expect(app.store.getState().flight).toBe(held)

  answers['GET /flights/'] = []
  const before = app.sent().length
  await fetch()
  expect(app.store.getState().flight.cmsFollowedFlights).toEqual([])
  expect(app.sent()).toHaveLength(before + 1)
})

test('the newest flight with a complete number is searched for and opened', async () => {
  const searchFor = (code: string) =>
    `GET /flights-v2?sort=lastUpdated:desc&pagination[pageSize]=1&filters[name][$eq]=${code}`
  const app = start({ [searchFor('412')]: [entry], [searchFor('999')]: [] })
  const search = (code: string) => app.request(flightActions.SEARCH_FLIGHTS, { code })
  await search('41')
  expect(app.sent()).toEqual([])
  await search('412')
  expect(app.opened()).toEqual([
    ['BmtLanding', { flight: kept, analytics: { fromRqdApi: false, flightName: '412' } }],
  ])
  await expect(search('999')).rejects.toMatchObject({ message: 'Flight 999 not found' })
  expect(app.store.getState().flight).toMatchObject({ recent: [kept] })
})

test('following and unfollowing change the list without another fetch', async () => {
  const app = start({ 'DELETE /flights/3': refusal(500, 'Busy') })
  const follow = (type = flightActions.FOLLOW_FLIGHT) => app.request(type, { flight: kept })
  const followed = () => app.store.getState().flight.cmsFollowedFlights
  app.answers['POST /flights/'] = {}
  await follow()
  expect(app.sent()).toEqual([['POST /flights/', { flightNumber: '412', flightId: '3' }]])
  expect(followed()).toEqual([kept])
  await expect(follow(flightActions.UNFOLLOW_FLIGHT)).rejects.toBeDefined()
  expect(followed()).toEqual([kept])
  app.answers['DELETE /flights/3'] = {}
  await follow(flightActions.UNFOLLOW_FLIGHT)
  expect(followed()).toEqual([])
})

test('the list is fetched when the flight turns out to be followed already', async () => {
  const app = start({ 'POST /flights/': refusal(409), ...FOLLOWS_412 })
  await app.request(flightActions.FOLLOW_FLIGHT, { flight: kept })
  await waitFor(() => expect(app.store.getState().flight.cmsFollowedFlights).toEqual([kept]))
  expect(app.errors()).toEqual([])
})

test('a list that was read before a flight was unfollowed does not bring it back', async () => {
  const app = start(FOLLOWS_412)
  await app.request(FETCH_FOLLOWED_FLIGHTS)
  app.answers['GET /flights/'] = () => {
    app.answers['GET /flights/'] = []
    void app.request(flightActions.UNFOLLOW_FLIGHT, { flight: kept })
    return [{ flightId: '3' }]
  }
  await app.request(FETCH_FOLLOWED_FLIGHTS)
  expect(app.store.getState().flight.cmsFollowedFlights).toEqual([])
})

test('guests who follow a flight are invited to sign in', async () => {
  const app = start({}, null)
  await app.request(flightActions.FOLLOW_FLIGHT, { flight: kept })
  expect([app.sent(), app.opened()]).toEqual([[], [['EncourageLoginModal', undefined]]])
})

test('the training weeks are read until two follow the introduction', async () => {
  const weeks = [1, 2, 3].map((order) => ({ id: order, order, title: `Week ${order}` }))
  const answers: Answers = { [WEEKS]: weeks.slice(0, 2) }
  const app = start(answers)
  const fetch = () => app.request(bmtActions.FETCH_BMT_WEEKS)
  await fetch()
  answers[WEEKS] = weeks
  await fetch()
  await fetch()
  expect(app.sent()).toHaveLength(2)
  expect(app.store.getState().bmt.BMTWeeks).toEqual(weeks)
})
