import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Easing, type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

type Opening = {
  /** Moves between 0, closed, and 1, open. */
  opening: SharedValue<number>
  /** True until the closing animation has ended. */
  present: boolean
}

/**
 * Drives an opening and closing animation. The first render shows the state of `open` without one;
 * `onEnd` is called after each animation.
 */
export function useOpening(open: boolean, onEnd?: () => void): Opening {
  const opening = useSharedValue(open ? 1 : 0)
  const [present, setPresent] = useState(open)
  const towards = useRef(open)
  if (open && !present) setPresent(true)

  const end = useEffectEvent(() => {
    setPresent(open)
    onEnd?.()
  })
  useEffect(() => {
    if (open === towards.current) return
    towards.current = open
    const finish = () => end()
    opening.set(
      withTiming(open ? 1 : 0, { duration: 200, easing: Easing.linear }, (finished) => {
        if (finished) scheduleOnRN(finish)
      }),
    )
  }, [open, opening])

  return { opening, present }
}
