import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Button, type ButtonProps } from '#/components/base/Button'
import { Text } from '#/components/base/Text'
import { ProgressCircle } from '#/components/layout/ProgressCircle'
import { DarkPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { LEAD_IN_MS } from '#/fitness/clocks/countdown'
import { ClockDigits, countdownText } from '#/fitness/clocks/digits'
import { type PickedTime, TimerPicker } from '#/fitness/clocks/TimerPicker'
import { useCountdown } from '#/fitness/clocks/useCountdown'
import { play, stop, useTimerSounds } from '#/fitness/clocks/useTimerSounds'
import { vibration } from '#/platform/vibration'

type TimerProps = {
  testID?: string
  /** Minutes. Without it the user picks a time first. */
  timerLength?: number
  /** Starts once the sounds are loaded, and again after each reset. */
  startOnLoad?: boolean
  /** Called once when the time is up. */
  completeTimerCallback?: () => void
  /** Titles are React keys, so each must be unique. `shouldPause` pauses the timer after the press. */
  customButtons?: readonly (Omit<ButtonProps, 'onPress'> & {
    title: string
    onPress: () => void
    shouldPause?: boolean
  })[]
  canReset?: boolean
  /** True draws a ring around the digits; false leaves out the main button too. */
  displayProgressCircle?: boolean
  /** Pauses and resumes the timer from outside. */
  externalPaused?: boolean
  /** Five seconds to get ready before the time runs. */
  shouldCountdown?: boolean
  beepWhenStarted?: boolean
  beepWhenFinished?: boolean
  vibrate?: boolean
}

/** A countdown. Its options are read when they matter, so they can be changed while it runs. */
export function TimerComponent(props: TimerProps) {
  const sounds = useTimerSounds()
  const [resets, setResets] = useState(0)
  return (
    <Timer
      // A reset, and another length, begin with a new countdown and a new picker.
      key={`${resets} ${props.timerLength}`}
      {...props}
      sounds={sounds}
      onReset={() => setResets(resets + 1)}
    />
  )
}

const VIBRATION_MS = 14_000
/**
 * Pauses and vibrations by turns, for that long. A repeating pattern would go on for ever when the user leaves
 * the app: Android runs no timers in the background that could cancel it.
 */
const VIBRATION_PATTERN = Array<number>(VIBRATION_MS / 500).fill(500)

const MAIN_BUTTON = {
  ready: 'Start',
  leadIn: 'Pause',
  running: 'Pause',
  paused: 'Resume',
} as const

function Timer({
  testID,
  timerLength,
  startOnLoad = false,
  completeTimerCallback,
  customButtons = [],
  canReset = false,
  displayProgressCircle,
  externalPaused = false,
  shouldCountdown = false,
  beepWhenStarted = false,
  beepWhenFinished = false,
  vibrate = false,
  sounds,
  onReset,
}: TimerProps & { sounds: ReturnType<typeof useTimerSounds>; onReset: () => void }) {
  const [picked, setPicked] = useState<PickedTime>({ hours: 0, minutes: 0, seconds: 0 })
  const [isPicking, setIsPicking] = useState(!timerLength)
  const { height } = useWindowDimensions()
  const { hours, minutes, seconds } = picked
  // Seconds that were divided by 60 come back with a floating-point error.
  const length = Math.round((timerLength || hours * 60 + minutes + seconds / 60) * 60_000)

  const { phase, elapsed, start, pause, resume } = useCountdown({
    length,
    hasLeadIn: shouldCountdown,
    onRun: () => beepWhenStarted && play(sounds?.start),
    onComplete: () => completeTimerCallback?.(),
  })

  const startByItself = useEffectEvent(() => {
    if (startOnLoad && sounds && !externalPaused) start()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: starts once the sounds are loaded
  useEffect(startByItself, [sounds])
  const followOwner = useEffectEvent(() => {
    if (externalPaused) return pause()
    resume()
    startByItself()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: pauses and resumes when its owner does
  useEffect(followOwner, [externalPaused])

  const soundAlarm = useEffectEvent(() => {
    if (beepWhenFinished) play(sounds?.alarm)
    if (!vibrate) return
    vibration.start(VIBRATION_PATTERN)
    return setTimeout(vibration.cancel, VIBRATION_MS)
  })
  const silence = useEffectEvent(() => stop(sounds?.alarm))
  const isCompleted = phase === 'completed'
  useEffect(() => {
    if (!isCompleted) return
    const vibrating = soundAlarm()
    return () => {
      silence()
      if (vibrating === undefined) return
      clearTimeout(vibrating)
      vibration.cancel()
    }
  }, [isCompleted])

  function pressMainButton() {
    setIsPicking(false)
    if (phase === 'ready') start()
    else if (phase === 'running') pause()
    else if (phase === 'paused') resume()
  }

  const digits = (
    <View style={styles.centred}>
      {shouldCountdown && (phase === 'ready' || phase === 'leadIn') ? (
        <Text scale="s" weight="subheading" tone="subtle">
          {`${Math.ceil((LEAD_IN_MS - elapsed) / 1000)} SEC`}
        </Text>
      ) : null}
      <ClockDigits accessibilityLabel="Time Left">
        {countdownText(length - (phase === 'leadIn' ? 0 : elapsed))}
      </ClockDigits>
    </View>
  )

  return (
    <>
      {isPicking ? (
        <View style={styles.picker}>
          <TimerPicker {...picked} onTimeChanged={setPicked} />
        </View>
      ) : (
        <View
          testID={testID}
          accessibilityLabel="Progress Circle Digits"
          // Where the user has just picked the time, the digits take the picker's place.
          style={[styles.centred, styles.timer, timerLength ? undefined : { height: height / 3 }]}
        >
          {displayProgressCircle ? (
            <Ring progress={phase === 'leadIn' ? 0 : elapsed / (length || 1)}>{digits}</Ring>
          ) : (
            digits
          )}
        </View>
      )}
      <View style={styles.buttons}>
        {phase === 'completed' ? (
          <Button onPress={onReset}>reset</Button>
        ) : (
          <>
            {displayProgressCircle === false ? null : (
              <Button onPress={pressMainButton}>{`${MAIN_BUTTON[phase]} Timer`}</Button>
            )}
            {canReset ? (
              <Button variant="ghost-bold" tone="secondary" onPress={onReset}>
                reset
              </Button>
            ) : null}
            {customButtons.map(({ title, onPress, shouldPause, ...rest }) => (
              <Button
                key={title}
                variant="ghost-bold"
                tone="secondary"
                {...rest}
                onPress={() => {
                  onPress()
                  if (shouldPause) pause()
                }}
              >
                {title}
              </Button>
            ))}
          </>
        )}
      </View>
    </>
  )
}

function Ring({ progress, children }: { progress: number; children: React.ReactNode }) {
  const { width } = useWindowDimensions()
  return (
    <ProgressCircle
      animate
      progress={progress}
      size={0.6 * width}
      filledStrokeColor={DarkPalette.text.action}
    >
      {children}
    </ProgressCircle>
  )
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center' },
  timer: { justifyContent: 'center', width: '100%', marginVertical: Spacing.s },
  picker: { marginVertical: Spacing.s },
  buttons: { width: '90%', margin: Spacing.s },
})
