/*
 * Runs the user through the exercises of the routine in the store, from the first open one to the
 * completion page. The outer component waits for a routine that has exercises; Runner then holds
 * the position and whether the user is paused, resting or through. Finishing an exercise saves the
 * progress and leads to a rest or straight to the next exercise, and finishing the rest moves the
 * position on. After the last exercise the routine is saved as complete instead.
 */
import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { LiveText } from '#/components/base/LiveText'
import { LoadingView } from '#/components/base/LoadingView'
import { useIsFirstPress } from '#/components/base/useIsFirstPress'
import { useBackAction } from '#/components/navigation/useBackAction'
import { useInFront } from '#/components/navigation/useInFront'
import { goBack, navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { FitnessExerciseComponent } from '#/fitness/programs/FitnessExerciseComponent'
import { FitnessExerciseRestComponent } from '#/fitness/programs/FitnessExerciseRestComponent'
import { exerciseTitle } from '#/fitness/programs/routineStatus'
import {
  fitnessProgramActions as actions,
  type FitnessExercise,
  type FitnessRoutine,
  selectRoutineDetails,
} from '#/fitness/programs/slice'
import { alert } from '#/platform/alert'

type Props = ScreenProps<typeof NAV_ROUTES.FITNESS_EXERCISE_PAGE>

/** Runs through the exercises of the loaded routine. */
export function FitnessExercisePage(props: Props) {
  // Runner is mounted only with a non-empty list, because it takes its starting position from the
  // list once, on mounting.
  const routine = useSelector(selectRoutineDetails)
  return routine?.exercises?.length ? (
    <Runner {...props} routine={routine} exercises={routine.exercises} />
  ) : (
    <LoadingView />
  )
}

FitnessExercisePage.navigationOptions = { gestureEnabled: false }

type RunnerProps = Props & { routine: FitnessRoutine; exercises: readonly FitnessExercise[] }

function Runner({ route, navigation, routine, exercises }: RunnerProps) {
  const { program, exerciseCompleted } = route.params
  const dispatch = useDispatch()
  // The number of completed exercises is also the index of the next one: with 2 of 5 done, index 2
  // is the third exercise. With 5 of 5 done the index would lie past the end, so the routine
  // begins again at 0.
  const [index, setIndex] = useState(exerciseCompleted < exercises.length ? exerciseCompleted : 0)
  const [isPaused, setIsPaused] = useState(false)
  const [isResting, setIsResting] = useState(false)
  const [isOver, setIsOver] = useState(false)
  const isFirstPress = useIsFirstPress()
  const { openInFront, answerInFront } = useInFront()

  async function quit() {
    const question = alert.show({
      title: `Are you sure you want to quit ${routine.title}?`,
      message:
        'Progress on the current exercise will be lost. Do you still want to quit the workout?',
      buttons: [{ text: 'Quit Workout' }, { text: 'Continue Workout', style: 'cancel' }],
    })
    // The time may run out behind the question, which ends the last exercise.
    const pressed = await answerInFront(question)
    // The answer is the index of the pressed button, so this check depends on "Quit Workout" being
    // first in the list.
    if (pressed === 0) dispatch(goBack())
  }
  useBackAction(navigation, () => void quit())
  const step = isResting ? 'Rest Period' : `Exercise ${index + 1} of ${exercises.length}`
  const title = `${routine.title} | ${step}`
  useEffect(() => navigation.setOptions({ title }), [navigation, title])

  const exercise = exercises[index]
  // Has to stay below the hooks, which React needs to run in the same order on every render.
  if (!exercise) return null
  const next = exercises[index + 1]

  // The finish button and the expiring countdown both end up here, and the guard keeps a second
  // call from counting the exercise twice. After the last exercise there is no rest, even if one
  // is set for it.
  function finishExercise() {
    if (!isFirstPress()) return
    if (!next) {
      // Unmounts the clock, which would run out below the next screen and complete the routine again.
      setIsOver(true)
      dispatch(request(actions.SET_ROUTINE_COMPLETE, { program, routine }, noLoadingOverlay))
      openInFront(navigate(NAV_ROUTES.FITNESS_ROUTINE_COMPLETE_PAGE, { routine, program }))
      return
    }
    // Saved as a count, so finishing index 0 stores 1. This is sent before the rest begins, so
    // quitting during the rest doesn't take back the finished exercise.
    const progress = { program, routine, exerciseCompleted: index + 1 }
    dispatch(request(actions.SET_EXERCISE_COMPLETE, progress, noLoadingOverlay))
    // An exercise can be finished while paused. Without this the next countdown would mount
    // already paused.
    setIsPaused(false)
    if (exercise?.postRestPeriodInSeconds) setIsResting(true)
    else setIndex(index + 1)
  }

  // The index moves on only now. During the rest the current exercise is therefore still the
  // finished one, whose rest length applies, and the next one is the one announced.
  function finishRest() {
    if (!isFirstPress()) return
    setIsResting(false)
    setIndex(index + 1)
  }

  return (
    <>
      <LiveText hidden>{isResting ? step : `${step}, ${exerciseTitle(exercise)}`}</LiveText>
      {isResting ? (
        <FitnessExerciseRestComponent
          exercise={exercise}
          next={next}
          image={program.image?.url}
          finishRest={finishRest}
        />
      ) : (
        <FitnessExerciseComponent
          exercise={exercise}
          isOver={isOver}
          paused={isPaused}
          togglePaused={() => setIsPaused(!isPaused)}
          finishExercise={finishExercise}
        />
      )}
    </>
  )
}
