import { useEffect, useState } from 'react'
import { Easing, type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

/** How long sheets and trays take to come or go. */
const DURATION = 200

/**
 * What slides or fades in and out: `opening` moves between 0 (closed) and 1 (open), and `present`
 * stays true until the way out has ended. What starts open is there at once.
 */
export function useOpening(open: boolean): { opening: SharedValue<number>; present: boolean } {
  const opening = useSharedValue(open ? 1 : 0)
  const [present, setPresent] = useState(open)
  if (open && !present) setPresent(true)

  useEffect(() => {
    const timing = { duration: DURATION, easing: Easing.linear }
    opening.set(
      withTiming(open ? 1 : 0, timing, (finished) => {
        if (finished && !open) scheduleOnRN(setPresent, false)
      }),
    )
  }, [open, opening])

  return { opening, present }
}
