import { useIsFocused } from '@react-navigation/core'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { now } from '#/core/time'
import {
  type Countdown,
  pause,
  READY,
  resume,
  start,
  tick,
  untilNextTick,
  untilPhaseEnds,
} from '#/fitness/clocks/countdown'
import { awake } from '#/platform/awake'
import { lifecycle } from '#/platform/lifecycle'

/** The countdown goes on when the screen can't be kept awake. */
const keepAwake = (on: boolean) => void awake.keep(on).catch(() => undefined)

type CountdownOptions = {
  /** Milliseconds. */
  length: number
  hasLeadIn: boolean
  /** The run begins, or goes on after a pause. */
  onRun: () => void
  onComplete: () => void
}

/**
 * A countdown that keeps the screen awake while it runs. One that ends while the app is in the
 * background completes when the app comes back, so that its end is heard and seen.
 */
export function useCountdown({ length, hasLeadIn, onRun, onComplete }: CountdownOptions) {
  const [countdown, setCountdown] = useState(READY)
  // Two events can come before the next render, such as a tick and the return to the foreground.
  const latest = useRef(countdown)

  function change(next: Countdown) {
    const { phase } = latest.current
    latest.current = next
    setCountdown(next)
    if (next.phase === phase) return
    if (next.phase === 'running') onRun()
    if (next.phase === 'completed') onComplete()
  }

  const advance = useEffectEvent(() => {
    if (lifecycle.state() !== 'background') change(tick(latest.current, now(), length))
  })

  const isFocused = useIsFocused()
  const isTicking = countdown.phase === 'leadIn' || countdown.phase === 'running'
  useEffect(() => {
    if (!isTicking) return
    const wait = isFocused ? untilNextTick(countdown, length) : untilPhaseEnds(countdown, length)
    const timer = setTimeout(advance, wait)
    return () => clearTimeout(timer)
  }, [isTicking, isFocused, countdown, length])

  // Behind another screen it only ticks at the end of a phase.
  useEffect(() => {
    if (isTicking && isFocused) advance()
  }, [isTicking, isFocused])

  useEffect(() => {
    if (!isTicking) return
    keepAwake(true)
    const stopWatching = lifecycle.watch(() => advance())
    return () => {
      stopWatching()
      keepAwake(false)
    }
  }, [isTicking])

  return {
    ...countdown,
    start: () => {
      if (latest.current.phase === 'ready') change(start(now(), hasLeadIn))
    },
    pause: () => change(pause(latest.current, now())),
    resume: () => change(resume(latest.current, now())),
  }
}
