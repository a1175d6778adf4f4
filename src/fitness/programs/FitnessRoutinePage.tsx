/*
 * Lists the exercises of one routine with their status and starts the run through them. The route
 * names the routine, while its exercises and progress come from the store, where the request puts
 * them. The number of completed exercises drives everything: the status of each card, the label of
 * the button and the place where the run begins.
 */
import { ScrollView } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { SubmitButton } from '#/components/base/SubmitButton'
import { Margin } from '#/components/base/spacing'
import { LoadState } from '#/components/lists/LoadState'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { LightPalette } from '#/design/palettes'
import { FitnessInfoCard, FitnessStatusIcon } from '#/fitness/programs/FitnessInfoCard'
import { exerciseStatus, exerciseTitle } from '#/fitness/programs/routineStatus'
import { fitnessProgramActions, selectRoutineDetailsWithProgress } from '#/fitness/programs/slice'
import { DEPPageContainer } from '#/training/kit/containers'

type Props = ScreenProps<typeof NAV_ROUTES.FITNESS_ROUTINE_PAGE>

/** The exercises of one day of a program. */
export function FitnessRoutinePage({ route }: Props) {
  const { program, routine } = route.params
  const dispatch = useDispatch()
  const loaded = useSelector(selectRoutineDetailsWithProgress)
  // Until this routine is loaded, the store holds another one, which must not run under this title.
  const exercises = (loaded?.id === routine.id && loaded.exercises) || []
  const load = useLoad(
    exercises,
    request(fitnessProgramActions.GET_FITNESS_ROUTINE, {
      routineId: routine.id,
      programId: program.id,
    }),
  )
  // Exercises are completed in order, so a count is enough: 2 means that the first two are done.
  const done = loaded?.exerciseCompleted ?? 0
  // Sends the count but no routine, because the exercise page reads that from the store. A full
  // count, such as 3 of 3, makes that page begin again at the first exercise.
  const start = () =>
    dispatch(navigate(NAV_ROUTES.FITNESS_EXERCISE_PAGE, { program, exerciseCompleted: done }))

  if (load.state !== 'loaded') return <LoadState load={load} what="exercises" />
  return (
    <DEPPageContainer>
      <ScrollView contentContainerStyle={Margin.bottom.m}>
        {exercises.map((exercise, index) => {
          // Only the card whose turn it is can be pressed, and it does the same as the button. The
          // handler always begins at the saved count, so on another card it would open the wrong
          // exercise. With three exercises the button says "Continue Exercise" at 1 or 2 done, and
          // "Start Exercise" at 0 or 3.
          const status = exerciseStatus(index, done, exercises.length)
          return (
            <FitnessInfoCard
              key={exercise.id}
              title={exerciseTitle(exercise)}
              subTitle={status}
              icon={<FitnessStatusIcon status={status} />}
              onPress={status === 'START' || status === 'PAUSE' ? start : undefined}
            />
          )
        })}
      </ScrollView>
      <SubmitButton onPress={start}>
        {done > 0 && done < exercises.length ? 'Continue Exercise' : 'Start Exercise'}
      </SubmitButton>
    </DEPPageContainer>
  )
}

FitnessRoutinePage.navigationOptions = ({ route }: Props) => ({
  title: route.params.routine.title,
  gestureEnabled: false,
  palette: LightPalette,
})
