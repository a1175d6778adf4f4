import { useIsFocused } from '@react-navigation/core'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button, type ButtonProps } from '#/components/base/Button'
import { now } from '#/core/time'
import { Spacing } from '#/design/tokens'
import { ClockDigits, stopwatchText } from '#/fitness/clocks/digits'
import { screenReader } from '#/platform/screenReader'

type StopwatchProps = {
  testID?: string
  /** Titles are React keys, so each must be unique. A press also stops the stopwatch. */
  customButtons?: readonly (Omit<ButtonProps, 'onPress'> & {
    title: string
    onPress: (elapsed: number) => void
  })[]
  canReset?: boolean
  startOnLoad?: boolean
}

export function Stopwatch({
  testID,
  customButtons = [],
  canReset = true,
  startOnLoad = false,
}: StopwatchProps) {
  /** The time of the start minus what was counted before it; null while stopped. */
  const [startedAt, setStartedAt] = useState<number | null>(null)
  const [stoppedAt, setStoppedAt] = useState(0)
  const elapsed = () => (startedAt === null ? stoppedAt : now() - startedAt)

  function start() {
    if (startedAt === null) setStartedAt(now() - stoppedAt)
  }
  function stop(at = elapsed()) {
    setStoppedAt(at)
    setStartedAt(null)
  }

  const startByItself = useEffectEvent(start)
  useEffect(() => {
    if (startOnLoad) startByItself()
  }, [startOnLoad])

  return (
    <>
      <ElapsedTime testID={testID} startedAt={startedAt} stoppedAt={stoppedAt} />
      <View style={styles.buttons}>
        {startedAt === null ? (
          <Button accessibilityLabel="Start" onPress={start}>
            Start
          </Button>
        ) : (
          <Button accessibilityLabel="Stop" variant="negative" onPress={() => stop()}>
            Stop
          </Button>
        )}
        {canReset ? (
          <Button accessibilityLabel="Reset" variant="ghost" onPress={() => stop(0)}>
            Reset
          </Button>
        ) : null}
        {customButtons.map(({ title, onPress, ...rest }) => (
          <Button
            key={title}
            {...rest}
            onPress={() => {
              const at = elapsed()
              onPress(at)
              stop(at)
            }}
          >
            {title}
          </Button>
        ))}
      </View>
    </>
  )
}

const REFRESH_MS = 10
/** iPhones notify VoiceOver of every digit that changes. */
const SCREEN_READER_REFRESH_MS = 1000

type ElapsedTimeProps = { testID?: string; startedAt: number | null; stoppedAt: number }

/** Apart from the buttons, because it renders a hundred times a second while its screen is in front. */
function ElapsedTime({ testID, startedAt, stoppedAt }: ElapsedTimeProps) {
  const isFocused = useIsFocused()
  const [time, setTime] = useState(0)
  const [hasScreenReader, setHasScreenReader] = useState(false)
  useEffect(() => screenReader.watch(setHasScreenReader), [])
  useEffect(() => {
    if (startedAt === null || !isFocused) return
    const refresh = () => setTime(now())
    refresh()
    const timer = setInterval(refresh, hasScreenReader ? SCREEN_READER_REFRESH_MS : REFRESH_MS)
    return () => clearInterval(timer)
  }, [startedAt, isFocused, hasScreenReader])
  // Right after a start, the last refresh is still that of the run before.
  const elapsed = startedAt === null ? stoppedAt : Math.max(stoppedAt, time - startedAt)
  return (
    <ClockDigits testID={testID} accessibilityLabel="Elapsed Time">
      {stopwatchText(elapsed)}
    </ClockDigits>
  )
}

const styles = StyleSheet.create({
  buttons: { alignSelf: 'center', width: '90%', gap: Spacing.s },
})
