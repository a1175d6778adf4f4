import { waitFor } from '@testing-library/react-native'
import { commonActions } from '#/core/common/actions'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { sendQueue } from '#/core/offline/outbox'
import { permissions } from '#/core/permissions/slice'
import { permissionSagas } from '#/core/permissions/tasks'
import { RECRUITER_FORM, referralInitialFilters } from '#/leads/records'
import { referralActions } from '#/leads/requests'
import {
  selectNewReferrals,
  selectPellmarkLeadUrl,
  selectReferralOfflineQueueCount,
  selectReferrals,
  selectRefusedLeads,
} from '#/leads/selectors'
import { ReferralState, referral } from '#/leads/slice'
import { referralSagas } from '#/leads/tasks'
import { mediaLibrary } from '#/platform/mediaLibrary'
import { permissions as phonePermissions } from '#/platform/permissions'
import { UserState, user } from '#/profile/slice'
import { openForm } from '#/testing/openForm'
import { type Answers, refusal, startFeature } from '#/testing/startFeature'

const mockDevice = { store: jest.requireActual('#/testing/memoryStore').memoryStore().store }
beforeEach(() => {
  mockDevice.store = jest.requireActual('#/testing/memoryStore').memoryStore().store
})
jest.mock('#/platform/keyValueStore', () => ({
  get keyValueStore() {
    return mockDevice.store
  },
}))
jest.mock('#/platform/mediaLibrary', () => ({ mediaLibrary: { save: jest.fn() } }))
jest.mock('#/platform/permissions', () => ({ permissions: { ask: jest.fn() } }))

const POST = 'POST /lead/leads'
const REFERRALS = 'GET /lead/referrals?userId=u1&completed=false'
const WEIGHTS = 'GET /vdr-height-and-weights'
const LEADS = 'GET /lead/leads?userId=u1&fastTrack=true&hidden=false'

const start = (answers: Answers, { access }: { access?: null } = {}) =>
  startFeature({
    slices: { referral, permissions, user },
    state: { referral: ReferralState(), user: UserState() },
    tasks: [referralSagas, permissionSagas, sendQueue],
    answers,
    ...(access === null && { access }),
  })

describe('the lead of an application link', () => {
  test('is created once', async () => {
    const { store, request, sent } = start({ [POST]: { id: 'l1', fastTrack: false } })
    for (let visit = 0; visit < 2; visit++)
      await request(referralActions.CREATE_LEAD, { fastTrack: false })
    expect(sent()).toEqual([
      [POST, { userId: 'u1', fastTrack: false, contactType: 'QR', recruiterComponent: null }],
    ])
    expect(selectPellmarkLeadUrl(store.getState())).toMatch(/\/referral\?id=l1$/)
  })

  test('is not created for a guest', async () => {
    const { request, sent } = start({}, { access: null })
    await request(referralActions.CREATE_LEAD, { fastTrack: false })
    expect(sent()).toEqual([])
  })

  test('opens as a QR code when it is for the fast track', async () => {
    const { store, request, opened } = start({ [POST]: { id: 'l2', fastTrack: true } })
    await request(referralActions.CREATE_LEAD, { fastTrack: true })
    expect(opened()).toEqual([[NAV_ROUTES.RECRUITER_QR_CODE_PAGE, undefined]])
    expect(store.getState().referral).toMatchObject({ talluxLead: 'l2', pellmarkLead: null })
    expect(selectReferrals(store.getState())).toMatchObject([{ id: 'l2', type: 'LEAD' }])
  })
})

describe('form links by text message', () => {
  const prospect = {
    firstName: 'Ann',
    phoneNumber: '2105550134',
    leadType: 'Line Officer',
    fastTrack: true,
  }

  test('leave the form ready for the next prospect, but keep one typed meanwhile', async () => {
    const { request, toasts } = start({ [POST]: { id: 'l1' } })
    const form = await openForm(RECRUITER_FORM, prospect)
    await request(referralActions.SEND_MESSAGE_VIA_SMS, prospect)
    expect(form.getState().values).toEqual({ leadType: 'Line Officer' })
    expect(toasts()).toEqual(['A message was sent to 2105550134'])

    form.initialize({ ...prospect, firstName: 'Tom' })
    await request(referralActions.SEND_MESSAGE_VIA_SMS, prospect)
    expect(form.getState().values).toMatchObject({ firstName: 'Tom' })
  })

  test('wait for a network and are then sent once, or fail for good', async () => {
    const answers: Answers = { [POST]: new Error('offline') }
    const { store, request, sent, toasts, errors } = start(answers)
    await request(referralActions.SEND_MESSAGES_VIA_SMS, { phoneNumbers: ['1', '', '2'] })
    expect(
      store
        .getState()
        .common.notifications.map(({ description }) => description)
        .toArray(),
    ).toEqual(['2 messages will be sent when you are online'])
    expect(selectReferralOfflineQueueCount(store.getState())).toBe(2)

    let calls = 0
    answers[POST] = () => (++calls === 1 ? refusal(403) : { id: 'l1' })
    store.dispatch({ type: commonActions.ONLINE })
    await waitFor(() => expect(selectReferralOfflineQueueCount(store.getState())).toBe(0))
    expect(selectRefusedLeads(store.getState())).toMatchObject([{ params: { phoneNumber: '1' } }])
    expect(sent()).toHaveLength(4)
    expect(errors()).toEqual([['Error sending message via sms', true]])
    expect(toasts()[2]).toBe('A message was sent to 2')
  })

  test('report one error for a batch, which is never sent as a whole again', async () => {
    let calls = 0
    const answers = { [POST]: () => (++calls === 2 ? refusal(409) : { id: `l${calls}` }) }
    const { store, request, errors, toasts } = start(answers)
    const phoneNumbers = ['1', '2', '3']
    await openForm(referralActions.SEND_MESSAGES_VIA_SMS, {})
    await expect(request(referralActions.SEND_MESSAGES_VIA_SMS, { phoneNumbers })).rejects.toBe(
      'Error sending messages via sms',
    )
    expect(toasts()).toEqual(['A message was sent to 1', 'A message was sent to 3'])
    expect(errors()).toEqual([
      ['Lead with that email already exists', false],
      ['Error sending messages via sms', true],
    ])
    expect(store.getState().offlineQueue.queuedItems.size).toBe(0)
  })
})

test.each([
  ['has arrived before', {}, 0],
  ['has the address of another lead', { phoneNumber: '2105550199' }, 1],
  ['has the address and the number of a brother', { firstName: 'Tom' }, 1],
])('a typed lead that conflicts when it is sent again %s', async (_, other, refused) => {
  const answers: Answers = { [POST]: refusal(409) }
  const { store, request, errors } = start(answers)
  const lead = { firstName: 'Nia', email: 'nia@demo.test', phoneNumber: '2105550134' }
  const submit = () => request(referralActions.SUBMIT_LEAD, lead, { retryOnFail: true })
  await openForm(referralActions.SUBMIT_LEAD, lead)
  await expect(submit()).rejects.toThrow('There was an error when creating a lead.')

  answers[POST] = new Error('offline')
  await submit()
  expect(selectReferralOfflineQueueCount(store.getState())).toBe(1)
  Object.assign(answers, {
    [POST]: refusal(409),
    [LEADS]: [{ ...lead, id: 'l1', email: 'Nia@Demo.test', ...other }],
  })
  store.dispatch({ type: commonActions.ONLINE })
  await waitFor(() => expect(selectReferralOfflineQueueCount(store.getState())).toBe(0))
  expect(selectRefusedLeads(store.getState())).toHaveLength(refused)
  const text = 'The lead of Nia was not created. This email has already been submitted.'
  expect(errors().slice(1)).toEqual(refused ? [[text, true]] : [])
})

test('a lead that is refused at once is kept when its form holds a brother by then', async () => {
  const { store, request } = start({ [POST]: refusal(409) })
  const lead = { firstName: 'Nia', phoneNumber: '2105550134' }
  await openForm(referralActions.SUBMIT_LEAD, { ...lead, firstName: 'Tom' })
  const sent = request(referralActions.SUBMIT_LEAD, lead, { retryOnFail: true })
  await expect(sent).rejects.toThrow('The lead of Nia was not created.')
  expect(selectRefusedLeads(store.getState())).toMatchObject([{ params: lead }])
})

test('a QR code is saved under a clean name, also when the permission was denied before', async () => {
  const { request, toasts } = start({})
  const picture = { qrUri: '/tmp/a b/1.png', fileName: 'Career Fair / Spring' }
  jest.mocked(phonePermissions.ask).mockResolvedValue('denied')
  await expect(request(referralActions.SAVE_QR_IMAGE, picture)).rejects.toMatchObject({
    title: 'Photos permissions are disabled',
  })
  expect(mediaLibrary.save).not.toHaveBeenCalled()

  jest.mocked(phonePermissions.ask).mockResolvedValue('granted')
  await request(referralActions.SAVE_QR_IMAGE, picture)
  expect(mediaLibrary.save).toHaveBeenCalledWith('/tmp/a b/1.png', 'QR_CareerFair_Spring.png')
  expect(toasts()).toEqual(['QR code image saved to your phone'])
})

describe('the list', () => {
  const answers = (): Answers => ({
    [REFERRALS]: [{ id: 'r1', leadId: 'l1' }, { id: 'r2' }],
    [LEADS]: [{ id: 'l1' }, { id: 'l2' }],
    [WEIGHTS]: [],
  })

  test('loses every item that is deleted, also several at once', async () => {
    const { store, request } = start(answers())
    await request(referralActions.GET_REFERRALS)
    await Promise.all([
      request(referralActions.HIDE_REFERRAL, { id: 'r1' }),
      request(referralActions.HIDE_REFERRAL, { id: 'r2' }),
      request(referralActions.HIDE_LEAD, { id: 'l2' }),
    ])
    expect(selectReferrals(store.getState())).toEqual([])
  })

  test('keeps what it held when a load fails, and loads an empty weight table anew', async () => {
    const given = answers()
    const { store, request } = start(given)
    const hold = { referrals: [{ id: 'r1', type: 'REFERRAL' }], weightStandards: [] }
    store.dispatch({ type: 'GET_REFERRALS_SUCCESS', payload: hold } as never)
    given[LEADS] = refusal(500)
    await expect(request(referralActions.GET_REFERRALS)).rejects.toThrow('Something went wrong')
    expect(selectReferrals(store.getState())).toBe(hold.referrals)

    given[LEADS] = []
    given[WEIGHTS] = [{ height: 60, maxWeight: 140 }]
    await request(referralActions.GET_REFERRALS)
    expect(store.getState().referral.weightStandards).toEqual(given[WEIGHTS])
  })

  test('counts those as new that came within a week and since the last visit', () => {
    const { store } = start({})
    const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString()
    const referrals = [1, 24 * 6, 24 * 8].map((hours) => ({ createdAt: hoursAgo(hours) }))
    store.dispatch({
      type: 'GET_REFERRALS_SUCCESS',
      payload: { referrals: [...referrals, { createdAt: 'soon' }, {}] },
    } as never)
    expect(selectNewReferrals(store.getState(), Date.now())).toHaveLength(2)
    store.dispatch({ type: referralActions.LEADS_LIST_LAST_VIEWED })
    expect(selectNewReferrals(store.getState(), Date.now())).toEqual([])
  })

  test('holds a lead that was just created', async () => {
    const answers: Answers = { [REFERRALS]: [], [LEADS]: [{ id: 'l1' }], [WEIGHTS]: [] }
    const { store, request } = start(answers)
    await request(referralActions.GET_REFERRALS)
    Object.assign(answers, { [POST]: { id: 'l2' }, [LEADS]: [{ id: 'l2' }, { id: 'l1' }] })
    await request(referralActions.SUBMIT_LEAD, { firstName: 'Nia' })
    await waitFor(() => expect(selectReferrals(store.getState())).toHaveLength(2))
  })

  test('takes its filters from the open form, and resets both', async () => {
    const { store, request } = start({})
    const form = await openForm('REFERRAL_LOG_FILTERS', referralInitialFilters)
    form.change('lrc', true)
    await request(referralActions.SET_REFERRAL_LOG_FILTERS)
    expect(store.getState().referral.filters.lrc).toBe(true)
    await request(referralActions.RESET_FILTERS)
    expect(store.getState().referral.filters).toEqual(referralInitialFilters)
  })
})

test('personal data comes with a grant and goes when the token is renewed', async () => {
  const { store, request } = start({ 'GET /lead/referrals/r1/piiData': { city: 'Columbus' } })
  const held = () => store.getState().referral.piiData
  store.dispatch({
    type: 'GRANT_PII_ACCESS_SUCCESS',
    payload: { authTokenWithPiiAccess: 'token', referralId: 'r1' },
  } as never)
  await request(referralActions.GET_PII_DATA, { referralId: 'r1' })
  expect(held()).toEqual({ referralId: 'r1', city: 'Columbus' })
  store.dispatch({ type: 'REFRESH_TOKEN' })
  expect(held()).toBeNull()
})

test('the office visit is the first event type', async () => {
  const options = ['A', 'OV', 'B'].map((value) => ({ value, label: value }))
  const { store, request } = start({ 'GET /secondary-sources': options })
  await request(referralActions.GET_SECONDARY_SOURCES)
  expect(store.getState().referral.secondarySources.map(({ value }) => value)).toEqual([
    'OV',
    'A',
    'B',
  ])
})
