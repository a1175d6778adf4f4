/*
 * Shows the rest between two exercises: a countdown over the picture of the program, the title of
 * what comes next and a button to skip. The rest ends through the same callback whether the time
 * runs out or the user skips it, and the parent then moves on.
 */
import { StyleSheet, View } from 'react-native'
import { Heading } from '#/components/base/Heading'
import { RemoteImage } from '#/components/media/RemoteImage'
import { Rest } from '#/design/icons/Rest'
import { DarkPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { TimerComponent } from '#/fitness/clocks/TimerComponent'
import {
  RunnerButton,
  RunnerContent,
  RunnerIcon,
  RunnerPage,
  RunnerTitle,
} from '#/fitness/programs/runnerParts'
import type { FitnessExercise } from '#/fitness/programs/slice'

type FitnessExerciseRestProps = {
  /** The exercise that was just finished. It sets the length of the rest. */
  exercise: FitnessExercise
  /**
   * When undefined, the line that announces the next exercise is left out.
   */
  next: FitnessExercise | undefined
  /** Address of the picture behind everything. */
  image: string | undefined
  /**
   * Both the timer and the skip button call this, so the caller must cope with the two coming
   * close together.
   */
  finishRest: () => void
}

/**
 * The picture and its shade come first and fill the page, so the content after them is drawn on
 * top. The timer takes minutes: a rest of 45 seconds is passed as 0.75.
 */
export const FitnessExerciseRestComponent = ({
  exercise,
  next,
  image,
  finishRest,
}: FitnessExerciseRestProps) => (
  <ThemeProvider palette={DarkPalette}>
    <RunnerPage>
      {image ? (
        <>
          <RemoteImage accessibilityLabel="" source={image} style={StyleSheet.absoluteFill} />
          <View style={[StyleSheet.absoluteFill, styles.shade]} />
        </>
      ) : null}
      <RunnerContent>
        <RunnerIcon icon={Rest} />
        <RunnerTitle>
          <Heading scale="xxl">Rest Period</Heading>
          {next ? (
            <Heading type="secondary" scale="l" style={styles.centred}>
              {`Next: ${next.title}`}
            </Heading>
          ) : null}
        </RunnerTitle>
        <TimerComponent
          key={exercise.id}
          testID="rest-timer"
          startOnLoad
          displayProgressCircle={false}
          timerLength={(exercise.postRestPeriodInSeconds ?? 0) / 60}
          completeTimerCallback={finishRest}
        />
      </RunnerContent>
      <RunnerButton variant="secondary" onPress={finishRest}>
        Skip Rest Period
      </RunnerButton>
    </RunnerPage>
  </ThemeProvider>
)

const styles = StyleSheet.create({
  shade: { backgroundColor: DarkPalette.background.overlay },
  centred: { textAlign: 'center' },
})
