import { useEffect, useReducer } from 'react'
import { now } from '#/core/time'
import { lifecycle } from '#/platform/lifecycle'

/**
 * The time of this drawing. The component draws again when the user comes back to the app, maybe days later.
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
  return now()
}
