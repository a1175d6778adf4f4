/*
 * Replaces the map and its markers with plain views. A moved camera is kept in a ref, from which
 * `getCamera` answers, so a move draws nothing anew.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react'
import { View } from 'react-native'

type MapProps = {
  ref?: Ref<object>
  children?: ReactNode
  initialCamera?: object
  onMapReady?: () => void
}

/** Stands in for `react-native-maps`, whose views need a phone. `fireEvent(map, 'move', camera)` moves it. */
export default function MapView({ ref, onMapReady: _, ...props }: MapProps) {
  const camera = useRef(props.initialCamera)
  useImperativeHandle(ref, () => ({ getCamera: async () => camera.current }))
  const onMove = (moved: object) => {
    camera.current = moved
  }
  // Spread from an object because `View` declares no `onMove`; `fireEvent` finds the handler by
  // that name.
  return <View {...props} {...{ onMove }} />
}

type MarkerProps = { title: string; onPress: () => void; children?: ReactNode }

export const Marker = ({ title, onPress, children }: MarkerProps) => (
  <View accessible accessibilityRole="button" accessibilityLabel={title} onTouchEnd={onPress}>
    {children}
  </View>
)
