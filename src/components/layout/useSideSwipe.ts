import { useRef } from 'react'
import type { GestureResponderEvent, ViewProps } from 'react-native'

/** Shorter movements are no swipe. */
const MIN_DISTANCE = 60

/**
 * Responder props that detect a horizontal swipe. `onSwipe` gets where it began and its distance to the
 * right, and returns true to claim the touch.
 */
export function useSideSwipe(onSwipe: (start: number, distance: number) => boolean): ViewProps {
  const start = useRef({ pageX: 0, pageY: 0 })
  return {
    onStartShouldSetResponderCapture({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
      start.current = { pageX, pageY }
      return false
    },
    onMoveShouldSetResponder({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
      const distance = pageX - start.current.pageX
      const isSideways = Math.abs(distance) > 2 * Math.abs(pageY - start.current.pageY)
      return (
        isSideways && Math.abs(distance) > MIN_DISTANCE && onSwipe(start.current.pageX, distance)
      )
    },
  }
}
