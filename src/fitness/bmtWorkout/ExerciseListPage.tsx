/*
 * Shows one routine as a checklist and decides what the user may do next with its card. The route
 * supplies the subcategory and the week, while the ticks and the current card come from the store,
 * so a tick shows up once the dispatched request has changed the state. Ticking an exercise and
 * starting the routine both pass through the same question about a card in progress. The buttons
 * at the bottom follow from comparing this card with the current one and the ticks with the
 * totals. Without a subcategory, a message with a way to clear the cache takes its place.
 */
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector, useStore } from 'react-redux'
import { Button } from '#/components/base/Button'
import { Margin } from '#/components/base/spacing'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { EmptyStateHeader, EmptyStateSubHeader } from '#/components/lists/emptyStateParts'
import { useInFront } from '#/components/navigation/useInFront'
import { cacheActions } from '#/core/cache/requests'
import { goBack, navigate } from '#/core/navigation/requests'
import { MODAL_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import type { RootState } from '#/core/store/state'
import { GreenCheck } from '#/design/icons/GreenCheck'
import { Radio } from '#/design/icons/Radio'
import { LightPalette } from '#/design/palettes'
import { Accessibility, FontSizes, Spacing } from '#/design/tokens'
import {
  bmtWorkoutActions as actions,
  createCardExercisesCompleteBySubcategorySlugSelector,
  createSmallestNonCompletedIndexBySubcategorySelector,
  createTotalExercisesByCardSlugSelector,
  selectCurrentBmtWorkout,
  selectTotalExercisesComplete,
} from '#/fitness/bmtWorkout/slice'
import type { WorkoutCardSubcategory } from '#/fitness/plans/slice'
import {
  FitnessPlanProgress,
  FitnessScrollView,
  TrainingScheduleHeaderImage,
} from '#/fitness/workoutParts'
import { confirm } from '#/platform/confirm'
import {
  DEPLevel1Container,
  ExerciseText,
  FitnessPageContainer,
  WorkoutButton,
} from '#/training/kit/containers'

type Props = ScreenProps<typeof NAV_ROUTES.EXERCISE_LIST_PAGE>

/** The exercises of one routine of a workout card, to tick off or to go through one by one. */
export function ExerciseListPage({ route }: Props) {
  // The page can be opened without parameters. The subcategory is then undefined, which leads to
  // the not-found view, and the week falls back to 1.
  const { subcategory, selectedWeek = 1 } = route.params ?? {}
  // The routine is a component of its own because its hooks need the subcategory's slug, and hooks
  // may not be called conditionally.
  return (
    <FitnessPageContainer>
      {subcategory ? (
        <Routine subcategory={subcategory} selectedWeek={selectedWeek} />
      ) : (
        <NotFound />
      )}
    </FitnessPageContainer>
  )
}

ExerciseListPage.navigationOptions = { title: 'Intermediate Training', palette: LightPalette }

type RoutineProps = { subcategory: WorkoutCardSubcategory; selectedWeek: number }

/**
 * Used while the progress has no entry for this routine, so that the code below can read the
 * length and search the list without checking for undefined.
 */
const NONE: readonly string[] = []

function Routine({ subcategory, selectedWeek }: RoutineProps) {
  const { slug, name, description, workoutCard, workoutCardExercises: exercises } = subcategory
  const dispatch = useDispatch()
  // The store itself is needed for a read inside an event handler, after an await, where values
  // from the render may be out of date.
  const store = useStore<RootState>()
  const current = useSelector(selectCurrentBmtWorkout)
  const done = useSelector(createCardExercisesCompleteBySubcategorySlugSelector(slug)) ?? NONE
  // Counts the ticks of the whole progress, across routines, whereas the list above covers this
  // routine alone.
  const doneOfCard = useSelector(selectTotalExercisesComplete)
  const { answerInFront } = useInFront()
  const totalOfCard = useSelector(createTotalExercisesByCardSlugSelector(workoutCard?.slug))

  // The undefined check matters: before a first card is started the current slug is undefined, and
  // it would otherwise equal the slug of a subcategory that has no card.
  const isCurrent = current.slug !== undefined && current.slug === workoutCard?.slug
  // The number of ticks belongs to the current card, so it may be compared with this card's total
  // only when the two are the same. With two routines of 3 exercises the total is 6: 3 + 2 ticks
  // are not enough, 3 + 3 are. A total of 0, as for a card that is not among the loaded plans,
  // does not count as done.
  const isCardDone = isCurrent && totalOfCard > 0 && doneOfCard >= totalOfCard
  const isClosed = isCurrent && current.isComplete === true
  // A routine without exercises counts as all done, since 0 >= 0, and offers the way back instead
  // of a start.
  const isAllDone = done.length >= exercises.length

  /** Asks first when starting this card would clear the progress of another one. */
  async function mayBegin() {
    // No question is needed when there is no current card, when it is this one, or when it has
    // been completed. Both callers stop if the result is falsy, before they dispatch anything.
    if (!current.slug || isCurrent || current.isComplete) return true
    const question = confirm({
      title: 'Start New Workout Card',
      message:
        'You currently have a workout in progress. Do you want to cancel it and start a new one?',
    })
    return await answerInFront(question)
  }

  async function toggleComplete(exerciseSlug: string) {
    if (!(await mayBegin())) return
    const exercise = { exerciseSlug, subcategorySlug: slug }
    // A ticked exercise is unticked. An unticked one is saved if its card is current, and
    // otherwise becomes the first tick of a newly started card, which is why that request takes
    // the whole subcategory and not just its slug.
    if (done.includes(exerciseSlug))
      dispatch(request(actions.REMOVE_BMT_WORKOUT_PROGRESS, exercise))
    else if (isCurrent) dispatch(request(actions.SAVE_BMT_WORKOUT_PROGRESS, exercise))
    else dispatch(request(actions.START_NEW_BMT_WORKOUT_CARD, { subcategory, exerciseSlug }))
  }

  async function startExercise() {
    if (!(await mayBegin())) return
    // Read from the store at this moment, because the question may have been open for a while
    // since the last render. The index is taken before the request below, which can change the
    // current card and its progress.
    const next = createSmallestNonCompletedIndexBySubcategorySelector(subcategory)(store.getState())
    dispatch(request(actions.SET_CURRENT_BMT_WORKOUT, { subcategory }))
    // The index counts from 0 and the exercise page counts from 1. With the first of three
    // exercises ticked, the index is 1 and the page opens exercise 2.
    const position = { subcategory, selectedWeek, currentExerciseNum: next + 1 }
    dispatch(navigate(NAV_ROUTES.EXERCISE_PAGE, position))
  }

  // The flag makes the modal close the whole card instead of leading on to another exercise.
  // Nothing is marked complete until the user confirms there.
  const completeCard = () =>
    dispatch(
      navigate(MODAL_ROUTES.FINISH_BMT_WORKOUT_EXERCISE_MODAL, {
        finishWorkout: true,
        selectedWeek,
        subcategory,
      }),
    )

  // The bottom area has three forms, tested in this order: nothing for a current card that is
  // already completed, a single button once the whole card is ticked, and otherwise the buttons of
  // this routine. Cancelling clears this routine's ticks only, and is offered once there is at
  // least one.
  return (
    <>
      <FitnessScrollView>
        <TrainingScheduleHeaderImage title={name} subtitle={workoutCard?.name ?? ''} />
        <View style={styles.content}>
          <FitnessPlanProgress
            name={name}
            exercisesCompleted={done.length}
            totalExercises={exercises.length}
          />
          {description ? <Text>{description}</Text> : null}
          <Text weight="heading" tone="contrast">
            ROUTINE:
          </Text>
          <View>
            {exercises.map((exercise) => {
              const isDone = done.includes(exercise.slug)
              // The capital letter is required, since JSX treats a lower-case name as a built-in
              // element and not as a variable holding a component.
              const Mark = isDone ? GreenCheck : Radio
              return (
                <Touchable
                  key={exercise.slug}
                  role="checkbox"
                  aria-checked={isDone}
                  style={styles.exercise}
                  onPress={() => void toggleComplete(exercise.slug)}
                >
                  <Mark size={FontSizes.l} />
                  <ExerciseText>{exercise.name}</ExerciseText>
                </Touchable>
              )
            })}
          </View>
        </View>
      </FitnessScrollView>
      {isClosed ? null : (
        <DEPLevel1Container>
          {isCardDone ? (
            <WorkoutButton onPress={completeCard}>Complete Workout</WorkoutButton>
          ) : (
            <>
              {done.length ? (
                <WorkoutButton
                  variant="ghost-bold"
                  tone="subtle"
                  onPress={() =>
                    dispatch(request(actions.CLEAR_WORKOUT_CARD_SUBCATEGORY_PROGRESS, { slug }))
                  }
                >
                  Cancel Workout
                </WorkoutButton>
              ) : null}
              <WorkoutButton
                onPress={isAllDone ? () => dispatch(goBack()) : () => void startExercise()}
              >
                {isAllDone
                  ? 'Return to Subcategory'
                  : done.length
                    ? 'Resume Workout'
                    : 'Start Workout'}
              </WorkoutButton>
            </>
          )}
        </DEPLevel1Container>
      )}
    </>
  )
}

function NotFound() {
  const dispatch = useDispatch()
  // Requests the clearing and leaves at once, without waiting for the outcome.
  function clearCache() {
    dispatch(request(cacheActions.CLEAR_CACHE))
    dispatch(goBack())
  }
  return (
    <View style={styles.notFound}>
      <EmptyStateHeader>Workout not found.</EmptyStateHeader>
      <EmptyStateSubHeader>Please try clearing your cache.</EmptyStateSubHeader>
      <Button style={Margin.top.m} onPress={clearCache}>
        Clear Cache
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  content: { gap: Spacing.m, padding: Spacing.m },
  exercise: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: Accessibility.minHeight,
    paddingVertical: Spacing.xs,
  },
  notFound: { flex: 1, alignSelf: 'center', justifyContent: 'center', width: '80%' },
})
