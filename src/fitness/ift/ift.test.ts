import { waitFor } from '@testing-library/react-native'
import { LOCAL_IFT_REQUIREMENTS } from '#/core/cache/keys'
import { LocalCache } from '#/core/cache/LocalCache'
import { reporter } from '#/core/reporting/reporter'
import { type Action, successType } from '#/core/requests/requestType'
import { careerPaths, type IftRequirement } from '#/fitness/ift/records'
import { iftActions } from '#/fitness/ift/requests'
import { columnsOf, hasPassed } from '#/fitness/ift/results'
import {
  latestAttemptByDay,
  selectIftRequirementSets,
  selectLatestIftAttemptsByDay,
  testFor,
} from '#/fitness/ift/selectors'
import { iftExercise, iftForm } from '#/fitness/ift/slice'
import { iftExerciseSagas, iftFormSagas } from '#/fitness/ift/tasks'
import { type Answers, refusal, startFeature } from '#/testing/startFeature'

const mockDevice = { store: jest.requireActual('#/testing/memoryStore').memoryStore().store }
jest.mock('#/platform/keyValueStore', () => ({
  get keyValueStore() {
    return mockDevice.store
  },
}))

const step = {
  order: 1,
  title: 'Step',
  type: 'RUN',
  durationInSeconds: 600,
  qualificationValue: 40,
}

test.each<[IftRequirement['qualificationType'], string | number | undefined, string, unknown]>([
  ['totalRepetitions', undefined, 'Reps 40, Time Limit 10:00', undefined],
  ['totalRepetitions', '40', 'Reps 40, Your Reps 40', true],
  ['totalRepetitions', '9', 'Reps 40, Your Reps 9', false],
  ['totalRepetitions', 'skipped', 'Reps 40, Your Reps skipped', false],
  ['timeLimit', 600, 'Time Limit 10:00, Your Time 10:00', true],
  ['timeLimit', 6001, 'Time Limit 10:00, Your Time 100:01', false],
  ['timeLimit', 'skipped', 'Time Limit 10:00, Your Time skipped', false],
  ['passFail', undefined, '', undefined],
  ['passFail', 'passed', '', true],
  ['passFail', 'skipped', '', false],
  [undefined, undefined, 'Time Limit 10:00', undefined],
  [undefined, 0, '', undefined],
])('a %s step with the result %s shows "%s"', (qualificationType, results, columns, passed) => {
  const done: IftRequirement = { ...step, qualificationType, results }
  expect(
    columnsOf(done)
      .map((column) => column.join(' '))
      .join(', '),
  ).toBe(columns)
  expect(hasPassed(done)).toBe(passed)
})

test('the last attempt of each local day is listed, the newest first', () => {
  const at = (day: number, hour: number, minute = 0) => ({
    createdAt: new Date(2026, 4, day, hour, minute).toISOString(),
    results: [],
  })
  const [noon, evening, late, night] = [at(1, 12), at(1, 20), at(3, 23, 59), at(4, 0, 1)] as const
  expect(latestAttemptByDay([noon, night, evening, late])).toEqual([night, late, evening])
  expect(latestAttemptByDay()).toEqual([])
})

test('the test is that of the path and the field, or else of the field alone', () => {
  const set = (careerPath: 'Enlisted' | 'Officer', careerField: string) => ({
    careerPath,
    careerField,
    requirements: [],
  })
  const [enlisted, officer, other] = [
    set('Enlisted', 'Control'),
    set('Officer', 'Control'),
    set('Enlisted', 'Rescue'),
  ] as const
  const sets = [enlisted, officer, other]
  expect(testFor(sets, set('Officer', 'Control'))).toBe(officer)
  expect(testFor(sets, set('Officer', 'Rescue'))).toBe(other)
  expect(testFor(sets, set('Officer', 'Gone'))).toBeUndefined()
  expect(testFor(sets, null)).toBeUndefined()
})

test('tests come from the device at once, where a fresh answer only replaces them', async () => {
  const set = (title: string) => ({
    careerPath: 'Enlisted',
    careerField: 'Control',
    requirements: [
      { ...step, order: 2 },
      { ...step, title },
    ],
  })
  const answers: Answers = { 'GET /ifts': [set('first')] }
  const { store, request } = startFeature({
    slices: { iftForm, iftExercise },
    tasks: [iftFormSagas],
    answers,
  })
  const load = async () => {
    await request(iftActions.GET_IFT_REQUIREMENTS).catch(() => undefined)
    return selectIftRequirementSets(store.getState())[0]?.requirements.map(({ title }) => title)
  }
  await LocalCache.set(LOCAL_IFT_REQUIREMENTS, '[{"damaged"')
  expect(await load()).toEqual(['first', 'Step'])
  answers['GET /ifts'] = [set('second')]
  expect(await load()).toEqual(['first', 'Step'])
  answers['GET /ifts'] = []
  expect(await load()).toEqual(['second', 'Step'])
  expect(await load()).toEqual(['second', 'Step'])
})

test('a device that neither reads nor writes shows the test that the service sends', async () => {
  const refuse = async () => {
    throw new Error('database or disk is full')
  }
  jest.spyOn(mockDevice.store, 'get').mockImplementationOnce(refuse)
  jest.spyOn(mockDevice.store, 'set').mockImplementationOnce(refuse)
  const report = jest.spyOn(reporter, 'captureException').mockReturnValue()
  const sets = [{ careerPath: 'Enlisted', careerField: 'Control', requirements: [step] }]
  const { store, request, errors } = startFeature({
    slices: { iftForm },
    tasks: [iftFormSagas],
    answers: { 'GET /ifts': sets },
  })
  await request(iftActions.GET_IFT_REQUIREMENTS)
  await waitFor(() => expect(report).toHaveBeenCalled())
  expect(selectIftRequirementSets(store.getState())).toHaveLength(1)
  expect(errors()).toEqual([])
})

test('a test that was sent stays in the history until this is loaded with it', async () => {
  const path = 'GET /user/users/u1/iftAttempts'
  const answers: Answers = { [path]: refusal(422) }
  const { store, request } = startFeature({
    slices: { iftForm, iftExercise },
    tasks: [iftExerciseSagas],
    answers,
  })
  const listed = () =>
    selectLatestIftAttemptsByDay(store.getState()).map(({ careerField }) => careerField)
  const test = { careerPath: careerPaths.ENLISTED, careerField: 'sent', requirements: [] }
  await request(iftActions.COMPLETE_IFT, { test, finishedAt: '2026-05-01T12:00:00Z' })
  await expect(request(iftActions.GET_IFT_ATTEMPTS)).rejects.toBeDefined()
  expect(listed()).toEqual(['sent'])

  const attempt = { createdAt: '2026-05-02T12:00:00Z', results: [] }
  const type = successType(iftActions.COMPLETE_IFT)
  const reads = [[], [{ ...attempt, careerField: 'loaded' }]]
  answers[path] = () => {
    // The backend gets one more after it has read the first list.
    if (reads.length === 2) store.dispatch({ type, payload: attempt } as Action)
    return reads.shift()
  }
  await request(iftActions.GET_IFT_ATTEMPTS)
  expect(listed()).toEqual(['loaded'])
})
