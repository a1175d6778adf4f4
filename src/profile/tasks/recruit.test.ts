/*
 * Runs the load and the save of a recruit's training data against a store with scripted answers,
 * and checks the requests, the toasts or errors, and the state of the form. Most tests start from
 * open, which holds a connection with the given roles, loads the training into a real final-form
 * instance and returns helpers to save and to read what was written. The connection has to be held
 * before a save, because the save takes the recruit's roles from there.
 */
import { createForm } from 'final-form'
import { refreshForm } from '#/core/forms/refreshForm'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { RecruitFormValues, User } from '#/profile/records'
import { depProfileFormInitialValues } from '#/profile/recruitFormValues'
import { userActions } from '#/profile/requests'
import { selectPersonData } from '#/profile/selectors'
import type { Connection } from '#/recruiters/connections/records'
import { userConnectionActions } from '#/recruiters/connections/requests'
import { startProfile } from '#/testing/profile'
import { type Answers, refusal } from '#/testing/startFeature'
import type { Training } from '#/training/records'

const recruit: User = { id: 'u2', roles: ['general', 'dep'] }
/**
 * Months count from zero in Date.UTC, so 2 is March. This is midnight UTC, which tells the stored
 * value apart from a freshly picked day, expected at 12:00 UTC.
 */
const march5 = Date.UTC(2024, 2, 5)
const connection: Connection = {
  id: 'u1',
  sort: 'c1',
  status: 'accepted',
  relationshipType: 'RECRUITER_TO_DEP',
  profile: recruit,
}
const rolesPath = 'PUT /user/users/u2/roles'
const trainingPath = 'PUT /user/users/u2/info/training'

/** With its fields, without which final-form doesn't count changes. */
function openRecruitForm() {
  const form = createForm<RecruitFormValues>({ initialValues: {}, onSubmit: () => undefined })
  for (const name of ['awaitingTraining', 'trainingStartDate'] as const)
    form.registerField(name, () => undefined, {})
  return form
}

/**
 * Puts connections straight into the store without a request. Calling it again later stands for
 * roles that changed while a page was open.
 */
const hold = (profile: ReturnType<typeof startProfile>, ...payload: Connection[]) =>
  profile.store.dispatch({ type: userConnectionActions.OVERRIDE_CONNECTIONS, payload } as never)

/** Loads a recruit's record, and shows it in a form as their page does. */
async function loadInto(
  form: ReturnType<typeof openRecruitForm>,
  profile: ReturnType<typeof startProfile>,
  userId: string,
) {
  await profile.request(userActions.GET_USER_TRAINING_DATA, { userId })
  refreshForm(form, depProfileFormInitialValues(profile.store.getState(), userId))
}

/** Opens a recruit's profile as a recruiter, with training data loaded. */
async function open(roles: string[], training: Training | number, answers: Answers = {}) {
  // The caller's answers are spread last, so a test can replace one path, for example with a
  // refusal, and keep the rest. A number as training becomes a refusal with that status.
  const profile = startProfile(
    {},
    {
      'GET /user/users/u2/info/training':
        typeof training === 'number' ? refusal(training) : training,
      [rolesPath]: recruit,
      [trainingPath]: { trainingStartDate: march5 },
      ...answers,
    },
  )
  hold(profile, { ...connection, profile: { ...recruit, roles } })
  const form = openRecruitForm()
  const load = () => loadInto(form, profile, 'u2')
  const save = () =>
    profile.run(() => runAsyncSaga(userActions.UPDATE_RECRUIT, { userId: 'u2', form }))
  // Keeps the PUT requests in the order they were sent, so the loads don't show up in the
  // expectations.
  const writes = () => profile.sent().filter(([path]) => String(path).startsWith('PUT'))
  // A failed first load doesn't end the setup; the test can still look at the form and at
  // errors().
  await load().catch(() => undefined)
  return { ...profile, form, load, save, writes }
}

const general = ['general']
const dep = ['general', 'dep']
/**
 * Takes a month counted from 1 and gives noon in local time, as an ISO string. noon(3, 6) is 6
 * March on the device, and the save is expected to send 12:00 UTC of that same day.
 */
const noon = (month: number, day: number) => new Date(2024, month - 1, day, 12).toISOString()

// The columns are the name, the roles held, the stored training, the typed values, the roles sent
// and the training body sent. When the stored day is picked again, the stored midnight value must
// go out unchanged, not noon of that day. Ending the wait removes 'dep' and clears the date in one
// save.
test.each<[string, string[], Training, RecruitFormValues, string[], object]>([
  [
    'a new date',
    dep,
    { trainingStartDate: march5 },
    { trainingStartDate: noon(3, 6) },
    dep,
    { trainingStartDate: Date.UTC(2024, 2, 6, 12) },
  ],
  [
    'the same day picked again',
    dep,
    { trainingStartDate: march5 },
    { trainingStartDate: noon(3, 5) },
    dep,
    { trainingStartDate: march5 },
  ],
  [
    'a cleared date',
    dep,
    { trainingStartDate: march5 },
    { trainingStartDate: null },
    dep,
    { trainingStartDate: null },
  ],
  [
    'a date cleared to an empty string',
    dep,
    { trainingStartDate: march5 },
    { trainingStartDate: undefined },
    dep,
    { trainingStartDate: null },
  ],
  ['a recruit who waits from now on', general, {}, { awaitingTraining: true }, dep, {}],
  [
    'a recruit no longer awaiting training',
    dep,
    { trainingStartDate: march5 },
    { awaitingTraining: false },
    general,
    { trainingStartDate: null },
  ],
])('%s is saved', async (_, roles, training, typed, savedRoles, change) => {
  const { form, save, writes, toasts, store } = await open(roles, training)
  for (const [name, value] of Object.entries(typed))
    form.change(name as keyof RecruitFormValues, value)
  await save()
  // The order counts: roles first, then training. toEqual ignores undefined properties, so a body
  // whose trainingStartDate is undefined matches the {} of the recruit who waits from now on.
  expect(writes()).toEqual([
    [rolesPath, { roles: savedRoles }],
    [trainingPath, change],
  ])
  expect(toasts()).toEqual(['Training Info Updated'])
  // The form is clean after a save, and the store holds the date from the scripted answer, march5,
  // whatever date was sent.
  expect(form.getState().values).toEqual(form.getState().initialValues)
  const { training: stored } = selectPersonData(store.getState(), 'u2')
  expect(stored).toEqual({ trainingStartDate: march5 })
})

test.each([rolesPath, trainingPath])('keeps the form dirty when %s fails', async (path) => {
  const { form, save, errors } = await open(
    dep,
    { trainingStartDate: march5 },
    { [path]: refusal(500) },
  )
  form.change('trainingStartDate', noon(3, 6))
  await expect(save()).rejects.toBe('Error while updating recruit')
  expect(errors()).toEqual([['Error while updating recruit', true]])
  // Also holds when the roles were written and just the training failed: the typed date stays, and
  // the initial one isn't moved forward.
  expect(form.getState()).toMatchObject({
    values: { trainingStartDate: noon(3, 6) },
    initialValues: { trainingStartDate: march5 },
  })
})

test('keeps edited values when the training data arrives late', async () => {
  const { form, load } = await open(dep, {
    trainingStartDate: march5,
    weightLog: [{ weight: '180', weightEntryDate: 1 }],
  })
  // awaitingTraining follows from the 'dep' role, and weight from the entry in the weight log.
  expect(form.getState().values).toMatchObject({ awaitingTraining: true, weight: '180' })
  form.change('trainingStartDate', noon(3, 6))
  await load()
  expect(form.getState().values).toMatchObject({ trainingStartDate: noon(3, 6) })
})

test('treats a missing training record as empty', async () => {
  const { form, errors } = await open(dep, 404)
  // A 404 is no error here: the form still gets awaitingTraining from the roles, and nothing is
  // reported.
  expect([form.getState().values, errors()]).toEqual([{ awaitingTraining: true }, []])
})

test('each page loads and saves its own recruit, with the roles that are held by then', async () => {
  // Has its own sort key and profile, so that both connections can be held side by side.
  const other: Connection = { ...connection, sort: 'c2', profile: { id: 'u3', roles: dep } }
  const profile = startProfile(
    {},
    {
      'GET /user/users/u2/info/training': { trainingStartDate: march5 },
      'GET /user/users/u3/info/training': {},
      [rolesPath]: recruit,
      'PUT /user/users/u3/roles': { id: 'u3' },
    },
  )
  hold(profile, connection, other)
  const [form, second] = [openRecruitForm(), openRecruitForm()]
  const { UPDATE_RECRUIT } = userActions
  await Promise.all([loadInto(form, profile, 'u2'), loadInto(second, profile, 'u3')])
  expect(form.getState().values.trainingStartDate).toBe(march5)
  expect(second.getState().values.trainingStartDate).toBeUndefined()

  // The role 'unit' arrives after the form was loaded. The save must send ['general', 'unit'],
  // which fails if the roles are remembered from the time of loading.
  hold(profile, { ...connection, profile: { ...recruit, roles: [...dep, 'unit'] } })
  form.change('awaitingTraining', false)
  second.change('trainingStartDate', noon(3, 7))
  // Both saves run at once, so each has to work with the user id and the form from its own params.
  await Promise.all([
    profile.request(UPDATE_RECRUIT, { userId: 'u2', form }),
    profile.request(UPDATE_RECRUIT, { userId: 'u3', form: second }),
  ])
  // Keyed by path, because the requests of two parallel saves may interleave in any order.
  const writes = Object.fromEntries(profile.sent().filter(([path]) => `${path}`.startsWith('PUT')))
  expect(writes).toEqual({
    [rolesPath]: { roles: ['general', 'unit'] },
    [trainingPath]: { trainingStartDate: null },
    'PUT /user/users/u3/roles': { roles: dep },
    'PUT /user/users/u3/info/training': { trainingStartDate: Date.UTC(2024, 2, 7, 12) },
  })
})
