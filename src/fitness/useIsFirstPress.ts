import { useRef } from 'react'
import { now } from '#/core/time'

/** The longest time between the two presses of a double press. */
const DOUBLE_PRESS_MS = 400

/**
 * Whether a press is not the second of a double press. Runners need it because the button of the next step
 * appears in the same place.
 */
export function useIsFirstPress() {
  const pressedAt = useRef(0)
  return () => {
    const before = pressedAt.current
    pressedAt.current = now()
    // The phone's clock may have been set back meanwhile.
    return Math.abs(pressedAt.current - before) >= DOUBLE_PRESS_MS
  }
}
