import { useRef } from 'react'
import type { GestureResponderEvent, ViewProps } from 'react-native'

/** How far a finger has to go before it counts. */
const LEAST = 60

/**
 * For a view: `heed` hears of a finger that goes sideways over it, where it began and how far to the
 * right it has gone. If it answers yes, the finger does nothing else.
 */
export function useSideSwipe(heed: (start: number, distance: number) => boolean): ViewProps {
  const start = useRef({ pageX: 0, pageY: 0 })
  return {
    onStartShouldSetResponderCapture({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
      start.current = { pageX, pageY }
      return false
    },
    onMoveShouldSetResponder({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
      const distance = pageX - start.current.pageX
      const isSideways = Math.abs(distance) > 2 * Math.abs(pageY - start.current.pageY)
      return isSideways && Math.abs(distance) > LEAST && heed(start.current.pageX, distance)
    },
  }
}
