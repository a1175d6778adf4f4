import { StyleSheet, View } from 'react-native'
import { Button } from '#/components/base/Button'
import { Spacing } from '#/design/tokens'
import { Stopwatch } from '#/fitness/clocks/Stopwatch'
import { TimerComponent } from '#/fitness/clocks/TimerComponent'
import { type IftRequirement, SKIPPED } from '#/fitness/ift/records'

type StepControlProps = {
  step: IftRequirement
  isSkipDisabled: boolean
  onFinish: (results: string | number) => void
}

const FINISH_LABELS = new Map([
  ['RUN', 'Finish RUN'],
  ['SURFACE_SWIM', 'Finish SWIM'],
])

/** What ends a step: the user's own judgement, a stopwatch, or a countdown. */
export function StepControl({ step, isSkipDisabled, onFinish }: StepControlProps) {
  const { type, qualificationType, durationInSeconds } = step
  const skip = () => onFinish(SKIPPED)
  if (qualificationType === 'passFail') {
    return (
      <View style={styles.buttons}>
        <Button onPress={() => onFinish('passed')}>Pass</Button>
        <Button variant="secondary" onPress={() => onFinish('failed')}>
          Fail
        </Button>
        <Button variant="ghost-bold" tone="secondary" onPress={skip}>
          Skip
        </Button>
      </View>
    )
  }
  if (qualificationType === 'timeLimit') {
    return (
      <View style={styles.stopwatch}>
        <Stopwatch
          startOnLoad
          canReset={false}
          customButtons={[
            {
              title: FINISH_LABELS.get(type) ?? 'Finish',
              onPress: (elapsed) => onFinish(Math.floor(elapsed / 1000)),
            },
            { title: 'Skip', variant: 'ghost-bold', tone: 'secondary', onPress: skip },
          ]}
        />
      </View>
    )
  }
  return (
    <View style={styles.timer}>
      <TimerComponent
        timerLength={(durationInSeconds ?? 0) / 60}
        startOnLoad
        shouldCountdown
        // The repetitions are typed in during the rest that follows.
        completeTimerCallback={() => onFinish(0)}
        customButtons={[{ title: 'Skip', disabled: isSkipDisabled, onPress: skip }]}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  buttons: { alignSelf: 'center', width: '90%', gap: Spacing.s },
  timer: { alignItems: 'center' },
  stopwatch: { minHeight: 500, justifyContent: 'space-evenly' },
})
