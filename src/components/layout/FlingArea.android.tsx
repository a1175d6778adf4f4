import { useRef } from 'react'
import { type GestureResponderEvent, View } from 'react-native'
import type { FlingAreaProps } from '#/components/layout/FlingArea'

/** Shorter movements are no fling. */
const MIN_DISTANCE = 24

/**
 * Here a gesture recogniser takes a quick movement away from the list below the finger, which then doesn't
 * scroll. A list takes it from a responder, whose touch ends without a release.
 */
export function FlingArea({ onFling, onScrollStart: _, ...rest }: FlingAreaProps) {
  const start = useRef({ pageX: 0, pageY: 0 })
  return (
    <View
      {...rest}
      onStartShouldSetResponderCapture={({ nativeEvent: { pageX, pageY } }) => {
        start.current = { pageX, pageY }
        return false
      }}
      onMoveShouldSetResponder={({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
        const distance = Math.abs(pageY - start.current.pageY)
        return distance > MIN_DISTANCE && distance > Math.abs(pageX - start.current.pageX)
      }}
      onResponderRelease={({ nativeEvent }) =>
        onFling(nativeEvent.pageY < start.current.pageY ? 'up' : 'down')
      }
    />
  )
}
