/*
 * Tests the save of the whole profile form and the email change that leads into it, through the
 * real sagas with scripted answers. edit seeds the store, opens the form, applies the typed values
 * and returns helpers: save runs the task, written and body show what was sent, and unsaved lists
 * the fields that are still dirty. The tests change the answers object between two saves to play a
 * failure followed by a retry. Much of the file checks that data which failed to load, or came
 * back malformed, is neither erased nor sent.
 */
import { analyticsActions } from '#/core/analytics/requests'
import { isSameValue, refreshForm } from '#/core/forms/refreshForm'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import { alert } from '#/platform/alert'
import type { ProfileFormValues } from '#/profile/profileForm'
import type { RecruiterExperience, User, UserData } from '#/profile/records'
import { userActions } from '#/profile/requests'
import { profileInitialValuesSelector } from '#/profile/selectors'
import { openForm } from '#/testing/openForm'
import { startProfile } from '#/testing/profile'
import { type Answers, refusal } from '#/testing/startFeature'

/**
 * The 'recruiter' role matters: the save writes the education history for recruiters only.
 */
const user: User = {
  id: 'u1',
  email: 'ann@home.test',
  firstName: 'Ann',
  lastName: 'Lee',
  roles: ['general', 'recruiter'],
  recruiterCode: 'X1',
  kmnIdentification: '1234567890',
  facebookUrl: 'https://face.test/ann',
}
/**
 * The group that is null here was loaded but is empty, unlike a userData of null, where no group
 * was loaded. The empty weightLog isn't expected in the training body, which is { qtScore: 60 }.
 */
const data: UserData = {
  assessment: { height: 70, school: 'Elm', dateOfBirth: 86_400_000 },
  zodavAvavi: null,
  training: { qtScore: 60, weightLog: [] },
}
const cook = { degree: 'Cooking', school: 'Elm' }
const pilot = { degree: 'Flying', school: 'Oak' }
/**
 * The body of a history request carries all four lists, with null for those that have no entries.
 */
const history = (civilian: object[] | null) => ({
  civilianEducation: civilian,
  militaryEducation: null,
  militaryServiceExperience: null,
  militaryServiceRank: null,
})

const paths = {
  record: 'PUT /user/users/u1',
  considerations: 'PUT /user/users/u1/info/zodavavavi',
  assessment: 'PUT /user/users/u1/info/assessment',
  training: 'PUT /user/users/u1/info/training',
  history: 'POST /user/users/u1/recruiterExperience',
  oldHistory: 'GET /user/users/u1/recruiterExperience',
}

interface StoredUser {
  loggedInUser?: User
  userData?: UserData | null
  ownRecruiterExperienceData?: RecruiterExperience
}

/** Responses that match the store. A group that is not in the store fails to load. */
function responsesFor({ loggedInUser, userData, ownRecruiterExperienceData }: StoredUser): Answers {
  // With userData null, each group answers 503. With userData present, a group that is null or
  // absent answers with an empty object, so it counts as loaded.
  const group = (name: keyof UserData) => (userData ? (userData[name] ?? {}) : refusal(503))
  return {
    'GET /user/users/u1': loggedInUser,
    [paths.record]: loggedInUser,
    'GET /user/users/u1/info/assessment': group('assessment'),
    'GET /user/users/u1/info/zodavavavi': group('zodavAvavi'),
    'GET /user/users/u1/info/training': group('training'),
    [paths.oldHistory]: {
      educationHistory: { civilian: ownRecruiterExperienceData?.civilianEducation },
    },
  }
}

/** Opens the profile form and changes some values. */
async function edit(typed: ProfileFormValues, answers: Answers = {}, userState: StoredUser = {}) {
  // One state feeds both the store and the answers, so a refetch during the save finds what the
  // store already has, unless a test overrides an answer.
  const state = { loggedInUser: user, userData: data, ...userState }
  const profile = startProfile(state, { ...responsesFor(state), ...answers })
  const initial = profileInitialValuesSelector(profile.store.getState())
  const form = await openForm(userActions.UPDATE_USER_DATA, initial ?? {})
  // As useLoadedProfile does.
  profile.store.subscribe(() => {
    const loaded = profileInitialValuesSelector(profile.store.getState())
    if (loaded) refreshForm(form, loaded)
  })
  for (const [name, value] of Object.entries(typed))
    form.change(name as keyof ProfileFormValues, value)
  const save = (email?: string) =>
    profile.run(() => runAsyncSaga(userActions.UPDATE_USER_DATA, { email }))
  // Everything except GET, so the POST of the history counts as a write too.
  const written = () => profile.sent().filter(([path]) => !String(path).startsWith('GET'))
  // The latest body sent to a path, which after a retry is the one from the second save. Undefined
  // if nothing was sent there.
  const body = (path: string) => written().findLast(([sent]) => sent === path)?.[1]
  const unsaved = () => {
    const { values, initialValues = {} } = form.getState()
    const names = Object.keys(values) as (keyof ProfileFormValues)[]
    // Compares with isSameValue instead of identity, since lists such as civilianEducation may be
    // equal without being the same object.
    return names.filter((name) => !isSameValue(values[name], initialValues[name]))
  }
  return { ...profile, form, save, written, body, unsaved }
}

test('saves the record, the groups and the history in sequence', async () => {
  const { save, written, body, toasts, form, actions } = await edit(
    {
      firstName: 'Bea',
      recruiterCode: ' ab12 ',
      facebookUrl: '',
      relocate: true,
      linkedInUrl: 'l',
    },
    { [paths.record]: { ...user, firstName: 'Bea' } },
    { ownRecruiterExperienceData: history([cook]) },
  )
  // The form started with [cook] from the store, so this adds pilot to a loaded list, and the
  // request must carry both.
  form.change('civilianEducation', [cook, pilot])
  await save()
  // Fixes the order of the five requests. The code ' ab12 ' goes out trimmed and in capitals, and
  // the assessment and training are sent although no field of theirs was edited.
  expect(written()).toEqual([
    [paths.record, expect.objectContaining({ firstName: 'Bea', recruiterCode: 'AB12' })],
    [paths.considerations, { relocate: true }],
    [paths.assessment, data.assessment],
    [paths.training, { qtScore: 60 }],
    [paths.history, history([cook, pilot])],
  ])
  // An address that wasn't changed is left out of the record.
  expect(body(paths.record)).not.toHaveProperty('email')
  expect(toasts()).toEqual(['Profile Updated'])
  expect(form.getState().initialValues).toMatchObject({ firstName: 'Bea' })
  // Links are logged by what changed: the emptied facebookUrl as false, the new linkedInUrl with
  // its value.
  expect(actions.find(({ type }) => type === analyticsActions.LOG_EVENT)).toMatchObject({
    params: { action: 'UPDATE_SOCIAL_MEDIA', value: { facebookUrl: false, linkedInUrl: 'l' } },
  })
})

// The third column is the message that must be among the errors. The record and the history are
// saved by actions with a message of their own; the groups are saved by the task itself and share
// its message.
test.each<[string, keyof typeof paths, string]>([
  ['the record', 'record', 'Error while updating user'],
  ['the considerations', 'considerations', 'Error while updating user data'],
  ['the assessment', 'assessment', 'Error while updating user data'],
  ['the training', 'training', 'Error while updating user data'],
  ['the history', 'history', 'Error updating recruiter experience data'],
])('keeps the form dirty when saving %s fails, until a save succeeds', async (_, step, message) => {
  // One field for each of the five requests, so that whichever step fails, the fields of the other
  // steps are checked too.
  const typed = {
    firstName: 'Bea',
    relocate: true,
    school: 'Oak',
    qtScore: 70,
    civilianEducation: [cook],
  }
  const saved = { ...user, firstName: 'Bea' }
  const { save, answers, errors, toasts, form, unsaved, store, body } = await edit(typed, {
    [paths.record]: saved,
    [paths.history]: history([cook]),
    [paths.assessment]: { ...data.assessment, school: 'Oak' },
    [paths[step]]: refusal(500),
  })
  // The caller gets the message of the outer task, whichever step failed.
  await expect(save()).rejects.toBe('Error while updating user data')
  expect(errors()).toContainEqual([message, true])
  expect(toasts()).toEqual([])
  expect(form.getState().values).toMatchObject(typed)
  // Every typed field stays dirty, including those whose own request had already succeeded.
  expect(unsaved().sort()).toEqual(Object.keys(typed).sort())

  // Only the failing step gets a new answer; the second save then repeats the whole sequence.
  answers[paths[step]] = step === 'record' ? saved : step === 'history' ? history([cook]) : {}
  await save()
  expect([toasts(), unsaved()]).toEqual([['Profile Updated'], []])
  expect(store.getState().user.loggedInUser?.firstName).toBe('Bea')
  // The entry is in the list once, also after two saves.
  expect(body(paths.history)).toEqual(history([cook]))
})

// The first save reached the server but its answer was a 504, so the stored history now contains
// cook. The user then replaces cook by pilot. The second save must send [pilot] alone and not take
// the stored cook for an older entry to merge. It is refused as well, since just the body matters
// here.
test('does not duplicate an entry when the response to its save was lost', async () => {
  const { save, answers, body, form } = await edit(
    { civilianEducation: [cook] },
    { [paths.history]: refusal(504) },
  )
  await expect(save()).rejects.toBeDefined()
  answers[paths.oldHistory] = { educationHistory: { civilian: [cook] } }
  form.change('civilianEducation', [pilot])
  await expect(save()).rejects.toBeDefined()
  expect(body(paths.history)).toEqual(history([pilot]))
})

describe('data that could not be read is not overwritten', () => {
  const none = { userData: null }

  // The columns are the name, the typed values, the state to start from and the assessment body
  // expected. Six feet without inches gives 6 * 12 = 72. Feet cleared to null with 11 inches gives
  // 11, in place of the loaded 70. A height that was neither loaded nor typed is absent from the
  // body, while an emptied text goes out as null.
  test.each<[string, ProfileFormValues, StoredUser, object]>([
    ['a height that was not loaded', { school: 'Oak' }, none, { school: 'Oak' }],
    ['a height entered without a loaded one', { heightFeet: 6 }, none, { height: 72 }],
    [
      'a loaded height',
      { heightFeet: null, heightInches: 11 },
      {},
      { ...data.assessment, height: 11 },
    ],
    ['an emptied text', { school: undefined }, {}, { ...data.assessment, school: null }],
  ])('%s', async (_, typed, userState, expected) => {
    const { save, body } = await edit(typed, {}, userState)
    // Resolves also when the groups answer 503: a group that can't be loaded doesn't stop the
    // save.
    await save()
    expect(body(paths.assessment)).toEqual(expected)
  })

  const stored = {
    educationHistory: { civilian: [pilot] },
    militaryService: { rank: [{ rank: 'A' }] },
  }

  // The history isn't in the store, so the save has to fetch it first. The typed entry comes
  // before the stored one, and the stored rank is carried over. An empty answer counts as no
  // history, so just [cook] is sent.
  test.each([
    [stored, { ...history([cook, pilot]), militaryServiceRank: [{ rank: 'A' }] }],
    [{}, history([cook])],
  ])('merges new entries into a history that the save finds as %j', async (found, merged) => {
    const { save, body } = await edit({ civilianEducation: [cook] }, { [paths.oldHistory]: found })
    await save()
    expect(body(paths.history)).toEqual(merged)
  })

  // Here the malformed fields were not edited, so the save goes through without them. The store
  // holds a readable phone number and document list, yet neither is sent once the refetch has
  // returned them in the wrong type.
  test('fields that come back malformed are not sent', async () => {
    const recruiter = { ...user, phoneNumber: '555 0100', documents: [{ documentTitle: 'CV' }] }
    const { save, written, toasts } = await edit(
      { firstName: 'Bea' },
      {
        'GET /user/users/u1': { ...recruiter, phoneNumber: 5_550_100, documents: 'CV' },
        'GET /user/users/u1/info/assessment': {},
        [paths.oldHistory]: {},
      },
      { loggedInUser: recruiter, ownRecruiterExperienceData: history([cook]) },
    )
    await save()
    // The id, the email and the roles are taken out because the record is expected without them.
    const { id, email, roles, ...readable } = user
    expect(written()).toEqual([
      [paths.record, { ...readable, firstName: 'Bea' }],
      [paths.assessment, {}],
      [paths.training, { qtScore: 60 }],
    ])
    expect(toasts()).toEqual(['Profile Updated'])
  })

  const brokenHistory = 'Error updating recruiter experience data'
  const cv = [{ documentTitle: 'CV' }]
  // The counterpart of the test above: here the unreadable list is the one that was edited.
  // Replacing it could drop stored entries, so the save must fail with the message in the last
  // column.
  test.each<[string, ProfileFormValues, string, unknown, string]>([
    ['refused', { civilianEducation: [cook] }, paths.oldHistory, refusal(503), brokenHistory],
    [
      'malformed',
      { civilianEducation: [cook] },
      paths.oldHistory,
      { educationHistory: { military: 'text' } },
      brokenHistory,
    ],
    [
      'malformed',
      { documents: cv },
      'GET /user/users/u1',
      { ...user, documents: 'CV' },
      'Error while updating user data',
    ],
  ])(
    'a save fails when the answer is %s for the list in %j',
    async (_, typed, path, answer, error) => {
      const { save, errors, toasts, unsaved, written } = await edit(typed, { [path]: answer })
      await expect(save()).rejects.toBeDefined()
      expect(errors()[0]).toEqual([error, true])
      expect([toasts(), unsaved()]).toEqual([[], Object.keys(typed)])
      // Other requests may have gone out before the failure, so this looks for the new entries
      // themselves in all that was written.
      expect(JSON.stringify(written())).not.toMatch(/Cooking|CV/)
    },
  )
})

// The columns are the name, the typed address, the address passed to the save and the one expected
// in the record, where undefined means none is sent.
test.each<[string, string | undefined, string | undefined, string | undefined]>([
  ['ignores a change of letter case', 'ANN@home.test', undefined, undefined],
  ['sends a new address in lower case', 'Bea@Home.test', undefined, 'bea@home.test'],
  [
    'prefers the verified address to the one in the form',
    undefined,
    'Bea@Home.test',
    'bea@home.test',
  ],
])('%s', async (_, typed, confirmed, expected) => {
  const { save, body } = await edit(typed ? { email: typed } : {})
  await save(confirmed)
  // The rest of the record is sent in each case, also when the address is left out.
  expect(body(paths.record)).toMatchObject({ firstName: 'Ann', kmnIdentification: '1234567890' })
  expect(Object(body(paths.record)).email).toBe(expected)
})

test('shows an alert when the address is already in use', async () => {
  const show = jest.spyOn(alert, 'show').mockResolvedValue(0)
  // Status and text together stand for the server's answer to a taken address; the saga recognises
  // it by the text.
  const taken = refusal(409, 'A user with that email already exists')
  const { save, errors } = await edit({ email: 'bea@home.test' }, { [paths.record]: taken })
  await expect(save()).rejects.toBeDefined()
  expect(show).toHaveBeenCalledWith(expect.objectContaining({ title: 'Email Already In Use' }))
  // The first error is that of the record's own request; the outer task fails after it.
  expect(errors()[0]).toEqual(['Email not updated', true])
})

describe('a change of the sign-in email', () => {
  const change = { email: 'bea@home.test', verificationCode: '123456' }
  const confirm = () => runAsyncSaga(userActions.VERIFY_USER_EMAIL_CHANGE, change)

  test('is saved with the rest of the profile after verification', async () => {
    // The email field isn't edited, so the address in the request can come only from the confirmed
    // change.
    const { run, body, opened, toasts } = await edit({ firstName: 'Bea' })
    await run(confirm)
    expect(body(paths.record)).toMatchObject({ email: change.email, firstName: 'Bea' })
    expect([toasts(), opened()]).toEqual([['Profile Updated'], [['EditProfilePage', undefined]]])
  })

  // The record with the new address is stored before the assessment fails. The editor must open
  // again with both fields dirty.
  test('returns to the editor when the save fails, and needs no second code', async () => {
    const typed = { email: change.email, school: 'Oak' }
    const { run, answers, errors, opened, unsaved, toasts, sent } = await edit(typed, {
      [paths.record]: { ...user, email: change.email },
      [paths.assessment]: refusal(500),
    })
    await run(confirm)
    expect(errors()).toEqual([['Error while updating user data', true]])
    expect([opened(), unsaved()]).toEqual([[['EditProfilePage', undefined]], ['email', 'school']])

    answers[paths.assessment] = {}
    await run(() => runAsyncSaga(userActions.CHANGE_USER_EMAIL, { email: change.email }))
    expect([toasts(), unsaved()]).toEqual([['Profile Updated'], []])
    // The address already belongs to the user's record by then, so the retry goes straight to the
    // save, without asking whether it is free.
    expect(sent().map(([path]) => path)).not.toContain('POST /user/users/checkIfEmailUnique')
  })
  test('succeeds on retry when the response was lost', async () => {
    // An Error in place of a refusal stands for a request without any response. The uniqueness
    // check answers false, as the address is now taken by this same user, and the retry must not
    // be stopped by that.
    const { run, answers, toasts, unsaved } = await edit(
      { email: change.email },
      { [paths.record]: new Error('Lost'), 'POST /user/users/checkIfEmailUnique': false },
    )
    await run(confirm)
    const changed = { ...user, email: change.email }
    // From here on the server shows that the lost request had in fact been carried out.
    Object.assign(answers, { 'GET /user/users/u1': changed, [paths.record]: changed })
    await run(() => runAsyncSaga(userActions.CHANGE_USER_EMAIL, { email: change.email }))
    expect([toasts(), unsaved()]).toEqual([['Profile Updated'], []])
  })
})
