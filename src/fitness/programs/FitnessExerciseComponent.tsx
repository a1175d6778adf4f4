/*
 * Shows one exercise of a running routine with its icon, titles, clock and buttons. It keeps no
 * state of its own: the parent says whether the exercise is paused or the routine over, and is
 * told through callbacks when the user pauses or finishes. The timer type picks the clock, and an
 * exercise with neither type shows just the finish button.
 */
import { StyleSheet, View } from 'react-native'
import { Heading } from '#/components/base/Heading'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Stopwatch } from '#/fitness/clocks/Stopwatch'
import { TimerComponent } from '#/fitness/clocks/TimerComponent'
import { exerciseIcons } from '#/fitness/programs/exerciseIcons'
import { exerciseTitle } from '#/fitness/programs/routineStatus'
import {
  RunnerButton,
  RunnerContent,
  RunnerIcon,
  RunnerPage,
  RunnerTitle,
} from '#/fitness/programs/runnerParts'
import { type FitnessExercise, TIMER_TYPE } from '#/fitness/programs/slice'

type FitnessExerciseProps = {
  exercise: FitnessExercise
  /** The routine is done: no clock runs any more. */
  isOver: boolean
  /**
   * Reaches the countdown alone. The stopwatch gets no pause, which is why the pause button is
   * shown for countdowns only.
   */
  paused: boolean
  togglePaused: () => void
  /**
   * Called by the button and by a countdown that runs out, so both may come for the same exercise.
   * The caller has to let only one of them count.
   */
  finishExercise: () => void
}

export function FitnessExerciseComponent({
  exercise,
  isOver,
  paused,
  togglePaused,
  finishExercise,
}: FitnessExerciseProps) {
  const { id, exerciseType, exerciseSubTitles, timerType, durationInSeconds } = exercise
  // For a type that the map doesn't hold this is undefined, and the page is drawn without an icon.
  const icon = exerciseIcons.get(exerciseType?.iconType ?? '')
  // Both clocks are keyed by the exercise id, so the next exercise mounts a new clock that starts
  // from its own beginning, even when no rest lies between the two. The timer takes minutes: 90
  // seconds are passed as 1.5, and a missing duration as 0.
  const isCountDown = timerType === TIMER_TYPE.COUNT_DOWN
  return (
    <ThemeProvider palette={LightPalette}>
      <RunnerPage>
        <RunnerContent>
          {icon ? <RunnerIcon icon={icon} /> : null}
          <RunnerTitle>
            <Heading scale="xxl" style={styles.centred}>
              {exerciseTitle(exercise)}
            </Heading>
            {exerciseSubTitles?.map((line) => (
              <Heading key={line} type="secondary" scale="l" style={styles.centred}>
                {line}
              </Heading>
            ))}
          </RunnerTitle>
          {isCountDown && !isOver ? (
            <TimerComponent
              key={id}
              testID="timer"
              shouldCountdown
              startOnLoad
              displayProgressCircle={false}
              externalPaused={paused}
              timerLength={(durationInSeconds ?? 0) / 60}
              completeTimerCallback={finishExercise}
            />
          ) : null}
          {timerType === TIMER_TYPE.STOP_WATCH && !isOver ? (
            <View style={styles.stopwatch}>
              <Stopwatch key={id} testID="stopwatch" canReset={false} startOnLoad />
            </View>
          ) : null}
        </RunnerContent>
        {isOver ? null : (
          <>
            {isCountDown ? (
              <RunnerButton variant="secondary" onPress={togglePaused}>
                {paused ? 'Resume Exercise' : 'Pause Exercise'}
              </RunnerButton>
            ) : null}
            <RunnerButton onPress={finishExercise}>Finish Exercise</RunnerButton>
          </>
        )}
      </RunnerPage>
    </ThemeProvider>
  )
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  stopwatch: { flexGrow: 1, justifyContent: 'space-around', width: '100%' },
})
