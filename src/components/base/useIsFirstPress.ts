import { useLayoutEffect, useRef } from 'react'
import { DOUBLE_TAP_MS, now } from '#/core/time'

/**
 * Returns a check for the presses of a button that changes its meaning. It fails for the second tap of a
 * double tap, which would answer the next question unread. Call it in the component that stays mounted
 * through the change. `shown` identifies what the buttons act on, when that also changes without a press.
 */
export function useIsFirstPress(shown?: unknown) {
  const changed = useRef({ shown, at: Number.NEGATIVE_INFINITY })
  useLayoutEffect(() => {
    if (changed.current.shown !== shown) changed.current = { shown, at: now() }
  }, [shown])
  return () => {
    // The phone's clock may have been set back meanwhile.
    if (Math.abs(now() - changed.current.at) < DOUBLE_TAP_MS) return false
    changed.current.at = now()
    return true
  }
}
