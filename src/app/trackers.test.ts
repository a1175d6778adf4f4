import { analyticsSagas } from '#/app/trackers'
import { analytics } from '#/core/analytics/client'
import { reporter } from '#/core/reporting/reporter'
import type { RequestMeta } from '#/core/requests/request'
import { UserState } from '#/profile/slice'
import { startStore } from '#/testing/store'

/** Everything that must stay between the app and its own services. */
const person = {
  id: 'p7',
  firstName: 'Annabel',
  lastName: 'Quist',
  email: 'annabel@home.test',
  phoneNumber: '5550142837',
  kmnIdentification: '1234567890',
  address: '12 Elm Street',
  notes: 'Asthma as a child',
  message: 'See you at the gate',
  token: 'eyJhbGciOi.eyJpZCI6.c2ln',
}

const signedIn = { ...person, id: 'u1', roles: ['general', 'recruiter'], squadronName: '321' }

interface TestAction {
  type: string
  params?: unknown
  payload?: unknown
  meta?: RequestMeta
}

function start(loggedInUser: typeof signedIn | null) {
  const track = jest.spyOn(analytics, 'track').mockReset()
  const { store } = startStore(
    { user: (state = UserState({ loggedInUser })) => state },
    analyticsSagas,
  )
  return (action: TestAction) => {
    track.mockClear()
    store.dispatch(action)
    return track.mock.calls.map(([name, { user: _, ...rest }]) =>
      JSON.parse(JSON.stringify([name, rest])),
    )
  }
}

const lead = { ...person, contactType: 'QR' }
const flight = { ...person, name: '321-1' }
const go = (route: string, params?: object, previousRouteName?: string) => ({
  type: 'AFTER_NAVIGATE',
  params: { route, params, previousRouteName },
})

// [action, logged event]
const events: [TestAction, [name: string, properties: object] | null][] = [
  [{ type: 'INIT_AUTH', params: person }, ['INITIAL_AUTHORIZATION', {}]],
  [{ type: 'CREATE_ACCOUNT_SUCCESS', payload: person }, ['CREATE_ACCOUNT', {}]],
  [{ type: 'LOGIN_LOCAL_SUCCESS', payload: person }, ['LOGIN_LOCAL_SUCCESS', {}]],
  [{ type: 'CLEAR_AUTH_SUCCESS', payload: person }, ['CLEAR_AUTH_SUCCESS', {}]],
  [
    { type: 'NAVIGATE', params: { route: 'careersByCategoryPage', params: { category: 'space' } } },
    ['CAREER_CATEGORY_SELECTED', { label: 'space' }],
  ],
  [{ type: 'NAVIGATE', params: { route: 'ProfilePage', params: person } }, null],
  [
    { type: 'SELECT_EVENT', params: { ...person, zipCode: '12345', slug: 'fair' } },
    ['EVENT_SELECTED', { label: '12345', value: 'fair' }],
  ],
  [
    { type: 'CREATE_LEAD_SUCCESS', payload: { lead } },
    ['CREATE_LEAD_QR', { label: 'Normal - QR' }],
  ],
  [{ type: 'SEND_MESSAGE_VIA_SMS', params: person }, ['CREATE_LEAD_SMS', {}]],
  [
    { type: 'SEND_MESSAGE_VIA_SMS_SUCCESS', payload: { ...person, fastTrack: true } },
    ['CREATE_LEAD_SMS', { label: '555', value: 'Elite - SMS' }],
  ],
  [{ type: 'ACCEPT_CONNECTION', params: person }, ['ACCEPT_CONNECTION', {}]],
  [
    { type: 'SELECT_FLIGHT_SUCCESS', payload: { flight } },
    ['SELECT_FLIGHT_SUCCESS', { label: '321-1' }],
  ],
  [{ type: 'SELECT_FLIGHT_SUCCESS', payload: { flight: null } }, null],
  [{ type: 'FOLLOW_FLIGHT', params: { flight } }, ['FOLLOW_FLIGHT', { value: '321-1' }]],
  [{ type: 'UNFOLLOW_FLIGHT', params: { flight } }, ['UNFOLLOW_FLIGHT', {}]],
  [
    { type: 'SHARE_CONTENT', params: { shareContentType: 'CAREER', id: 'pilot' } },
    ['SHARE_CONTENT', { value: { shareContentType: 'CAREER', id: 'pilot' } }],
  ],
  [{ type: 'AWAITING_TRAINING_CALCULATE_PT_SCORE', params: person }, ['CALCULATE_PT_SCORE', {}]],
  [{ type: 'SAVE_TRAINING_SCHEDULE', params: person }, ['SAVE_TRAINING_SCHEDULE', {}]],
  [{ type: 'COMPLETE_IFT', params: person }, ['COMPLETE_IFT', {}]],
  [{ type: 'COMPLETE_IFT', params: person, meta: { isRetry: true } }, null],
  [
    go('ViewLeadPage', { lead }, 'HomePage'),
    ['NAVIGATE_TO_ROUTE', { value: { route: 'ViewLeadPage', previousRouteName: 'HomePage' } }],
  ],
  [
    go('CareerPage', { ...person, slug: 'pilot' }),
    ['NAVIGATE_TO_ROUTE', { value: { route: 'CareerPage', slug: 'pilot' } }],
  ],
  [
    go('CareerPage'),
    ['NAVIGATE_TO_ROUTE', { value: { route: 'CareerPage', category: null, slug: null } }],
  ],
  [
    { type: 'LOG_PAGE_VIEW', params: { route: 'BMT/Week 1' } },
    ['PAGE_VIEW', { route: 'BMT/Week 1' }],
  ],
  [
    { type: 'LOG_EVENT', params: { category: 'ON_BOARDING', action: 'ON_BOARDING_EXITED' } },
    ['ON_BOARDING_EXITED', { category: 'ON_BOARDING' }],
  ],
  [
    { type: 'LOG_EVENT', params: { category: 'CHAT', action: 'DELETE_CHATROOM', value: 'r1' } },
    ['DELETE_CHATROOM', { value: 'r1' }],
  ],
]

test.each(events)('%j is logged as %j', (action, logged) => {
  expect(start(signedIn)(action)).toEqual(logged ? [logged] : [])
})

test('logs no personal data but the user id', () => {
  const happens = start(signedIn)
  const { id: _, ...personal } = person
  for (const [action] of events) {
    happens(action)
    const said = JSON.stringify(jest.mocked(analytics.track).mock.calls)
    for (const secret of Object.values(personal)) expect(said).not.toContain(secret)
  }
})

test.each([
  [['general', 'recruiter'], 'recruiter'],
  [['dep', 'manager'], 'manager'],
  [['admin'], 'none'],
  [[], 'none'],
])('a user with the roles %j is counted as %s', (roles, counted) => {
  start({ ...signedIn, roles })({ type: 'COMPLETE_IFT' })
  expect(analytics.track).toHaveBeenCalledWith(
    'COMPLETE_IFT',
    expect.objectContaining({
      user: { id: 'u1', roles: counted, squadronName: '321', flightName: undefined },
    }),
  )
})

test('reports an action with missing fields, and logs the next one', () => {
  const report = jest.spyOn(reporter, 'captureException').mockReturnValue()
  const happens = start(null)
  expect(happens({ type: 'CREATE_LEAD_SUCCESS' })).toEqual([])
  expect(report).toHaveBeenCalledTimes(1)
  expect(happens({ type: 'CREATE_LEAD_SUCCESS', payload: { lead } })).toHaveLength(1)
  expect(jest.mocked(analytics.track).mock.lastCall?.[1].user).toEqual({
    id: null,
    roles: 'none',
    squadronName: null,
    flightName: null,
  })
})
