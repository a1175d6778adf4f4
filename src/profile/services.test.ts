/*
 * Runs the profile's sagas against local test services, from sign-in through a save to loading the
 * data again. Each `startApp` acts as one phone with its own store and persistence: reusing the
 * storage makes it a restart, and fresh storage makes it another phone. The tests change a form
 * registered under the request type, ask for the request and compare what the selector then gives
 * for the form. A second phone shows what the service really holds.
 */
import { persisted, slices } from '#/app/slices'
import { refreshToken } from '#/auth/tasks/session'
import { authActions } from '#/core/auth/actions'
import { latestRequest } from '#/core/requests/register'
import type { ParamsAndMeta } from '#/core/requests/request'
import { type Action, type RequestType, successType } from '#/core/requests/requestType'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import { Persistence } from '#/core/store/Persistence'
import type { ProfileFormValues } from '#/profile/profileForm'
import { userActions } from '#/profile/requests'
import { profileInitialValuesSelector } from '#/profile/selectors'
import { userSagas } from '#/profile/tasks/userSagas'
import { reachBackend } from '#/testing/localServices'
import { memoryStores } from '#/testing/memoryStores'
import { openForm } from '#/testing/openForm'
import { startStore } from '#/testing/store'
import { TestServices } from '../../local/testServices'

const services = new TestServices()
// The services start once for all the tests, while `reachBackend` is repeated before each one.
beforeAll(() => services.start())
afterAll(() => services.stop())
beforeEach(() => reachBackend(services))

/** Starts the app, optionally with the storage of an earlier run. */
async function startApp({ stores } = memoryStores()) {
  const { store, run } = startStore(slices, userSagas, () => latestRequest(refreshToken))
  const persistence = new Persistence(store, persisted, stores)
  // Without this wait, a restarted app could be read before its saved values are back in the
  // store.
  await persistence.restored
  // Runs one request to its end. The promise rejects when the request fails, which the password
  // test relies on.
  const ask = <P, R>(type: RequestType<P, R>, ...params: ParamsAndMeta<P>) =>
    run(() => runAsyncSaga(type, ...params))
  return {
    ask,
    flush: persistence.flush,
    // Reads the store at each call, so a result kept from earlier does not follow later saves.
    values: () => profileInitialValuesSelector(store.getState()),
    async signIn(account: string) {
      // The service's `refresh_token` is renamed to what the login action carries; inside this
      // function the name hides the imported task.
      const { token, refresh_token: refreshToken } = await services.signIn(account)
      const type = successType(authActions.LOGIN_LOCAL)
      // Reports a successful login directly, without going through the login request. It has to
      // precede the loads below, which are made for the signed-in user.
      store.dispatch({ type, payload: { token, refreshToken } } as Action)
      await ask(userActions.GET_LOGGED_IN_USER)
      await ask(userActions.GET_LOGGED_IN_USER_DATA)
      // The form's values combine the user record, the user data and the history, hence three
      // loads. Account `dep` has the id `user-dep`.
      await ask(userActions.FETCH_RECRUITER_EXPERIENCE_DATA, { id: `user-${account}` })
    },
  }
}

/**
 * Midday of a local day as an ISO string, with months counted from 1: `picked(2004, 2, 29)` is 29
 * February.
 */
const picked = (year: number, month: number, day: number) =>
  new Date(year, month - 1, day, 12).toISOString()

const person: ProfileFormValues = {
  firstName: 'Noa',
  lastName: "O'Dea-Østergård",
  phoneNumber: '6145550199',
  kmnIdentification: '9876543210',
  cssEmail: 'staff@unit.test',
}

/**
 * Contains values that a plain truthiness check would lose, such as 0 inches, a score of 0 and
 * several false answers, as well as a leap day.
 */
const applicant: ProfileFormValues = {
  ...person,
  dateOfBirth: picked(2004, 2, 29),
  heightFeet: 5,
  heightInches: 0,
  maritalStatus: 'married',
  dependents: 2,
  citizenship: 'citizen[naturalization]',
  school: 'Elm College “West”',
  degree: 'college',
  specialty: 'Healthcare',
  graduationDate: picked(2026, 12, 31),
  gpa: '3.9',
  priorMilitary: true,
  relocate: false,
  wantsInsurance: false,
  partTime: true,
  fullTime: false,
  qtScore: 99,
  mechanicalScore: 1,
  adminScore: 50,
  generalScore: 0,
  engineeringScore: 33,
}

const recruiter: ProfileFormValues = {
  ...person,
  hideLeadsCapture: true,
  recruiterCode: '13BA5',
  recruiterComponent: 'GRW',
  recruiterLeadType: 'Line Officer',
  branchOfService: 'VD',
  rank: 'SSgt',
  website: 'https://example.test/noa',
  websiteOverview: 'Ask me anything.\nReally.',
  facebookUrl: 'https://face.test/noa',
  youtubeUrl: 'https://tube.test/noa',
  linkedInUrl: '',
  instagramUrl: 'https://pictures.test/noa',
  twitterUrl: 'https://bird.test/noa',
  googleBusinessPageUrl: 'https://maps.test/noa',
  calendarLink: 'https://meet.test/noa',
  documents: [{ documentTitle: 'Checklist', documentLink: 'https://example.test/A.pdf' }],
  civilianEducation: [
    {
      degree: 'History',
      school: 'Elm',
      typeOfDegree: "Master's",
      graduationDate: picked(2012, 6, 1),
    },
  ],
  militaryEducation: [{ school: 'Academy', location: 'Oak', completionDate: picked(2015, 1, 1) }],
  militaryServiceExperience: [
    { dutyTitle: 'Recruiter', dutyStation: 'Riverbend', vdsc: '', startDate: picked(2020, 5, 5) },
  ],
  militaryServiceRank: [{ rank: 'SSgt', date: picked(2021, 1, 1) }],
}

/** Values as shown on screen: dates without time, no empty values. */
function shown(values: object | null, names: object) {
  const text = (name: string, value: unknown) => {
    // `JSON.stringify` turns a Date into a string before calling this, and calls it at every
    // depth, so dates inside history entries are covered. The pattern matches `startDate` and
    // `date` by their end and `dateOfBirth` by its start.
    if (/date$|^dateOf/i.test(name) && value) return new Date(value as string).toDateString()
    // Returning undefined drops the property, so a cleared field and a missing one compare as
    // equal.
    return value === '' || value === null ? undefined : value
  }
  // Both sides are cut down to the same names. `Object(values)` turns null into an object without
  // fields, so a missing profile fails the comparison instead of throwing.
  const named = Object.keys(names).map((name) => [name, Object(values)[name]])
  return JSON.parse(JSON.stringify(Object.fromEntries(named), text))
}

test.each([
  ['general', applicant],
  ['dep', { ...applicant, availabilityDate: picked(2030, 1, 1) }],
  ['recruiter', recruiter],
])('what %s saves is there after a restart, and on another phone', async (account, typed) => {
  const device = memoryStores()
  const app = await startApp(device)
  await app.signIn(account)
  // Taken before any change, as the reference for fields that the row does not type.
  const loaded = app.values() ?? {}
  const form = await openForm<ProfileFormValues>(userActions.UPDATE_USER_DATA, loaded)
  for (const [name, value] of Object.entries(typed))
    form.change(name as keyof ProfileFormValues, value)
  await app.ask(userActions.UPDATE_USER_DATA)
  // The restart below reads this storage, so the state must be written out first.
  await app.flush()

  // Nobody signs in on the restarted app, so its values can only come from storage. The other
  // phone starts with empty storage and gets its values from the service.
  const restarted = await startApp(device)
  const elsewhere = await startApp()
  await elsewhere.signIn(account)
  // Other values are unchanged.
  const all = { ...loaded, ...typed }
  expect(shown(restarted.values(), all)).toEqual(shown(all, all))
  expect(shown(elsewhere.values(), all)).toEqual(shown(all, all))
})

test('a recruiter takes back the choice to hide the lead form', async () => {
  const app = await startApp()
  await app.signIn('student')
  const form = await openForm<ProfileFormValues>(userActions.UPDATE_USER_DATA, app.values() ?? {})
  // The second round enters null and expects a saved false, so clearing the choice must overwrite
  // the true of the first round. `picked` is the form's value here, not the helper above.
  for (const [picked, saved] of [
    [true, true],
    [null, false],
  ]) {
    form.change('hideLeadsCapture', picked as boolean)
    await app.ask(userActions.UPDATE_USER_DATA)
    expect(app.values()?.hideLeadsCapture).toBe(saved)
  }
})

test('a save keeps changes made on another phone or by the recruiter', async () => {
  // Writes to the service directly, behind the app's back. `account` is who signs in, and the path
  // names whose data changes.
  const write = async (account: string, path: string, body: object, method = 'PUT') => {
    const { token } = await services.signIn(account)
    const { status } = await services.call(method, `/backend/user/users/${path}`, { token, body })
    // Had a write been refused, the checks further down would say nothing about merging.
    expect(status).toBe(200)
  }
  const app = await startApp()
  // Signing in before the writes leaves this app with outdated copies.
  await app.signIn('dep')
  const start = Date.UTC(2031, 2, 5)
  await write('recruiter', 'user-dep/info/training', { trainingStartDate: start })
  await write('dep', 'user-dep/info/assessment', { school: 'Oak' })
  await write('dep', 'user-dep', { phoneNumber: '6145550123' })
  // Opens with the outdated school and phone number. Only `firstName` is changed, so the save must
  // not send the old values back over the new ones.
  const form = await openForm<ProfileFormValues>(userActions.UPDATE_USER_DATA, app.values() ?? {})
  form.change('firstName', 'Noor')
  await app.ask(userActions.UPDATE_USER_DATA)
  const elsewhere = await startApp()
  await elsewhere.signIn('dep')
  const names = { firstName: 'Noor', phoneNumber: '6145550123', school: 'Oak' }
  expect(elsewhere.values()).toMatchObject(names)
  // UTC midnight on 5 March is expected as noon on the same local day; month 2 is March.
  expect(elsewhere.values()?.trainingStartDate).toEqual(new Date(2031, 2, 5, 12))
  // The open form must take over the merged values too, not just the store.
  expect(form.getState().values).toMatchObject(names)
})

test('merges history entries added on two phones', async () => {
  const app = await startApp()
  await app.signIn('student')
  // Both phones load the history before either saves, so neither knows the other's entry.
  const elsewhere = await startApp()
  await elsewhere.signIn('student')
  const [here, there] = [{ rank: 'Amn' }, { rank: 'SrA' }]
  // `elsewhere` saves first. `app` then sends a list without `SrA`, yet must end up with both
  // ranks.
  for (const [phone, entry] of [
    [elsewhere, there],
    [app, here],
  ] as const) {
    const militaryServiceRank = [...(phone.values()?.militaryServiceRank ?? []), entry]
    const experienceObject = { militaryServiceRank }
    const params = { userId: 'user-student', experienceObject }
    await phone.ask(userActions.UPDATE_RECRUITER_EXPERIENCE_DATA, params)
  }
  // Ignores the order and any entries the account already had.
  expect(app.values()?.militaryServiceRank).toEqual(expect.arrayContaining([here, there]))
})

test('changes the sign-in email after verification', async () => {
  const app = await startApp()
  await app.signIn('student')
  const form = await openForm<ProfileFormValues>(userActions.UPDATE_USER_DATA, app.values() ?? {})
  // The capital letter shows that the address ends up in lower case.
  const email = 'New@demo.test'
  form.change('email', email)
  await app.ask(userActions.CHANGE_USER_EMAIL, { email })
  // The code is issued by the request above, so it cannot be fetched earlier.
  const verificationCode = await services.lastCode()
  await app.ask(userActions.VERIFY_USER_EMAIL_CHANGE, { email, verificationCode })
  expect(app.values()?.email).toBe('new@demo.test')
  expect(await services.signIn('new')).toMatchObject({ auth: true })
})

test('deletes an account only with its password', async () => {
  const app = await startApp()
  await app.signIn('unit')
  // A wrong password must make both requests reject; the sign-in after the loop proves that the
  // account still exists.
  for (const type of [userActions.VERIFY_PASSWORD, userActions.DELETE_PROFILE])
    await expect(app.ask(type, { password: 'guess' })).rejects.toBeDefined()
  expect(await services.signIn('unit')).toMatchObject({ auth: true })
  await app.ask(userActions.DELETE_PROFILE, { password: 'Passw0rd!' })
  expect(await services.signIn('unit')).toEqual({ auth: false })
  // As after a lost answer: the account is gone, so signing out is what is left to do.
  const again = await app.ask(userActions.DELETE_PROFILE, { password: 'Passw0rd!' })
  expect(again).toHaveProperty('success')
})
