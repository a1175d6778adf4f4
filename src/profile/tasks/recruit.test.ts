import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { RecruitFormValues, User } from '#/profile/records'
import { userActions } from '#/profile/requests'
import type { Connection } from '#/recruiters/connections/records'
import { userConnectionActions } from '#/recruiters/connections/requests'
import { openForm } from '#/testing/openForm'
import { startProfile } from '#/testing/profile'
import { type Answers, refusal } from '#/testing/startFeature'
import type { Training } from '#/training/records'

const recruit: User = { id: 'u2', roles: ['general', 'dep'] }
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

/** Opens a recruit's profile as a recruiter, with training data loaded. */
async function open(
  roles: string[] | undefined,
  training: Training | number,
  answers: Answers = {},
) {
  const profile = startProfile(
    { selectedUser: { ...recruit, roles } },
    {
      'GET /user/users/u2/info/training':
        typeof training === 'number' ? refusal(training) : training,
      [rolesPath]: recruit,
      [trainingPath]: { trainingStartDate: march5 },
      ...answers,
    },
  )
  profile.store.dispatch({
    type: userConnectionActions.OVERRIDE_CONNECTIONS,
    payload: [{ ...connection, profile: { ...recruit, roles } }],
  } as never)
  const form = await openForm<RecruitFormValues>(userActions.UPDATE_RECRUIT, {})
  const load = () =>
    profile.run(() => runAsyncSaga(userActions.GET_USER_TRAINING_DATA, { userId: 'u2', form }))
  const save = () => profile.run(() => runAsyncSaga(userActions.UPDATE_RECRUIT))
  const writes = () => profile.sent().filter(([path]) => String(path).startsWith('PUT'))
  await load().catch(() => undefined)
  return { ...profile, form, load, save, writes }
}

const general = ['general']
const dep = ['general', 'dep']
const noon = (month: number, day: number) => new Date(2024, month - 1, day, 12).toISOString()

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
  expect(writes()).toEqual([
    [rolesPath, { roles: savedRoles }],
    [trainingPath, change],
  ])
  expect(toasts()).toEqual(['Training Info Updated'])
  expect(form.getState().values).toEqual(form.getState().initialValues)
  expect(store.getState().user.trainingData).toEqual({ training: { trainingStartDate: march5 } })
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
  expect(form.getState().values).toMatchObject({ awaitingTraining: true, weight: '180' })
  form.change('trainingStartDate', noon(3, 6))
  await load()
  expect(form.getState().values).toMatchObject({ trainingStartDate: noon(3, 6) })
})

test('treats a missing training record as empty', async () => {
  const { form, errors } = await open(dep, 404)
  expect([form.getState().values, errors()]).toEqual([{}, []])
})
