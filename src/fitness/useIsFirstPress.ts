import { useRef } from 'react'
import { now } from '#/core/time'

/** A second press this soon was meant for the step before. */
const DOUBLE_PRESS_MS = 400

/** For runners whose next step has its button in the same place: whether a press is no double press. */
export function useIsFirstPress() {
  const pressedAt = useRef(0)
  return () => {
    const before = pressedAt.current
    pressedAt.current = now()
    // The phone's clock may have been set back meanwhile.
    return Math.abs(pressedAt.current - before) >= DOUBLE_PRESS_MS
  }
}
