import { useEffect, useReducer } from 'react'
import { now } from '#/core/time'
import { lifecycle } from '#/platform/lifecycle'

/** A timer can fire a little early, still on the old day. */
const MARGIN_MS = 1000

/**
 * The time of this drawing. The component draws again at midnight, and when the user comes back to the app.
 * Functions that format or compare dates take this time as a parameter: the React compiler would keep the
 * result of one that reads the clock itself.
 */
export function useNow() {
  // Compiled, this hook would keep its first result for the same reason.
  'use no memo'
  const [, redraw] = useReducer((drawings: number) => drawings + 1, 0)
  useEffect(
    () =>
      lifecycle.watch((state) => {
        if (state === 'active') redraw()
      }),
    [],
  )
  const time = now()
  const midnight = new Date(time).setHours(24, 0, 0, 0)
  useEffect(() => {
    const timer = setTimeout(redraw, midnight - now() + MARGIN_MS)
    return () => clearTimeout(timer)
  }, [midnight])
  return time
}
