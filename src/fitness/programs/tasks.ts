import { call, put } from 'typed-redux-saga'
import { LOCAL_FITNESS_PROGRAMS } from '#/core/cache/keys'
import { LocalCache } from '#/core/cache/LocalCache'
import { CmsService } from '#/core/cms/CmsService'
import { isRecord } from '#/core/http/schemas'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { createMutex } from '#/core/requests/mutex'
import { everyRequest, latestRequest } from '#/core/requests/register'
import { noLoadingOverlay, request } from '#/core/requests/request'
import type { RequestType } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { parseJson } from '#/core/utils/parseJson'
import {
  fitnessProgramActions as actions,
  type FitnessProgramProgress,
  type Id,
  type RoutineProgress,
} from '#/fitness/programs/slice'

const byOrder = ({ order: a = 0 }: Ordered, { order: b = 0 }: Ordered) => (a ?? 0) - (b ?? 0)
type Ordered = { order?: number | null }

const getFitnessPrograms = new AsyncSaga(actions.GET_FITNESS_PROGRAMS, function* (): SagaGenerator {
  // Without the progress a program would start anew.
  yield* put(request(actions.GET_SAVED_PROGRAMS, undefined, noLoadingOverlay))
  const { data } = (yield* CmsService.getFitnessPrograms()).data
  if (!data) return
  const programs = data.map((program) => ({
    ...program,
    routines: [...program.routines].sort(byOrder),
  }))
  yield* put(getFitnessPrograms.success(programs.sort(byOrder)))
}).catchWith('Error getting Fitness Programs')

const getFitnessRoutine = new AsyncSaga(
  actions.GET_FITNESS_ROUTINE,
  function* ({ params: { routineId, programId } }): SagaGenerator {
    const { data } = (yield* CmsService.getFitnessRoutine(routineId)).data
    if (!data) return
    yield* put(getFitnessRoutine.success({ ...data, program: programId ?? data.program }))
  },
).catchWith('Error getting Fitness Routines')

/** An entry that can't be parsed counts as none: it would otherwise block all programs for good. */
async function readProgress(): Promise<FitnessProgramProgress> {
  const progress = parseJson(await LocalCache.get(LOCAL_FITNESS_PROGRAMS))
  return isRecord(progress) ? (progress as FitnessProgramProgress) : {}
}

const getSavedPrograms = new AsyncSaga(actions.GET_SAVED_PROGRAMS, function* (): SagaGenerator {
  yield* put(getSavedPrograms.success(yield* call(readProgress)))
}).catchWith('Error getting saved programs')

/** Prevents lost updates: each change reads the whole record and writes it back. */
const oneAtATime = createMutex()

function progressChange<P>(
  type: RequestType<P, undefined>,
  error: string,
  update: (progress: FitnessProgramProgress, params: P) => FitnessProgramProgress,
) {
  const task = new AsyncSaga<P>(type, ({ params }) =>
    oneAtATime(function* (): SagaGenerator {
      const next = update(yield* call(readProgress), params)
      yield* call(LocalCache.set, LOCAL_FITNESS_PROGRAMS, JSON.stringify(next))
      yield* put(request(actions.GET_SAVED_PROGRAMS, undefined, noLoadingOverlay))
      yield* put(task.success())
    }),
  ).catchWith(error)
  return task
}

const changeRoutine = (
  progress: FitnessProgramProgress,
  programId: Id,
  routineId: Id,
  update: (routine: RoutineProgress) => RoutineProgress,
): FitnessProgramProgress => {
  const program = progress[programId] ?? {}
  return {
    ...progress,
    [programId]: { ...program, [routineId]: update(program[routineId] ?? {}) },
  }
}

const setExerciseComplete = progressChange(
  actions.SET_EXERCISE_COMPLETE,
  'Error saving exercise',
  (progress, { program, routine, exerciseCompleted }) =>
    changeRoutine(progress, program.id, routine.id, (held) => ({ ...held, exerciseCompleted })),
)

const setRoutineComplete = progressChange(
  actions.SET_ROUTINE_COMPLETE,
  'Error saving routine',
  (progress, { program, routine }) =>
    changeRoutine(progress, program.id, routine.id, (held) => {
      const repetitionsCompleted = (held.repetitionsCompleted ?? 0) + 1
      // Until it was done often enough, the next pass starts with the first exercise.
      const isDone = repetitionsCompleted >= (routine.minimumCompleted ?? 1)
      const exerciseCompleted = isDone ? (routine.exercises?.length ?? 0) : 0
      return { repetitionsCompleted, exerciseCompleted }
    }),
)

const resetProgramProgress = progressChange(
  actions.RESET_PROGRAM_PROGRESS,
  'Error resetting program progress',
  (progress, { programId }) => {
    const { [programId]: _, ...others } = progress
    return others
  },
)

export function* fitnessProgramSagas(): SagaGenerator {
  yield* latestRequest(getFitnessPrograms, getFitnessRoutine, getSavedPrograms)
  yield* everyRequest(setExerciseComplete, setRoutineComplete, resetProgramProgress)
}
