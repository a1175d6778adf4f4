import { useEffect, useEffectEvent, useState } from 'react'
import {
  type PanGestureConfig,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
} from 'react-native-gesture-handler'
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import {
  inBounds,
  type PageSwipes,
  type Point,
  pageSwipes,
  UNZOOMED,
  type Zoom,
  type ZoomFrame,
  zoomAt,
} from '#/components/media/zoom'

/** A finger is recognised to move the photo before the list of pages would follow it. */
const SLOP = 4

/** The photo follows a finger that goes so far, but for the ways in which the page turns. */
const horizontalSlop: Record<PageSwipes, PanGestureConfig['activeOffsetX']> = {
  both: undefined,
  left: SLOP,
  right: -SLOP,
  none: [-SLOP, SLOP],
}

/** Zooms and moves a photo with the fingers, in the thread that draws. */
export function useZoom(frame: ZoomFrame) {
  const zoom = useSharedValue(UNZOOMED)
  const [swipes, setSwipes] = useState<PageSwipes>('both')
  const { width, height, photoHeight } = frame

  function place(next: Zoom) {
    zoom.set(next)
    setSwipes(pageSwipes(next, frame))
  }
  const placeWithin = useEffectEvent((edges: ZoomFrame) => {
    if (swipes !== 'both') place(inBounds(zoom.get(), edges))
  })
  // A turned screen has other edges.
  useEffect(() => placeWithin({ width, height, photoHeight }), [width, height, photoHeight])

  function settle() {
    'worklet'
    const now = zoom.get()
    const rest = now.scale > 1 ? inBounds(now, frame) : UNZOOMED
    zoom.set(now.scale < 1 ? withTiming(rest, { duration: 150 }) : rest)
    scheduleOnRN(setSwipes, pageSwipes(rest, frame))
  }
  const pinch = usePinchGesture({
    onUpdate({ scaleChange, focalX, focalY }) {
      'worklet'
      const at = { x: focalX - width / 2, y: focalY - height / 2 }
      const now = zoom.get()
      zoom.set(zoomAt(now, now.scale * scaleChange, at, frame))
    },
    onDeactivate: settle,
  })
  const pan = usePanGesture({
    enabled: swipes !== 'both',
    // Otherwise the photo follows the last finger of a pinch on Android, and not the middle of both.
    averageTouches: true,
    activeOffsetX: horizontalSlop[swipes],
    activeOffsetY: [-2 * SLOP, 2 * SLOP],
    onUpdate({ changeX, changeY }) {
      'worklet'
      const { scale, x, y } = zoom.get()
      if (scale > 1) zoom.set({ scale, x: x + changeX / scale, y: y + changeY / scale })
    },
    onDeactivate: settle,
  })
  // Android recognises a pinch only after the fingers have moved so far that the list of pages has taken
  // them. This takes two fingers from the list with their first movement.
  const twoFingers = usePanGesture({ minPointers: 2, minDistance: 0 })

  return {
    gesture: useSimultaneousGestures(pinch, pan, twoFingers),
    swipes,
    style: useAnimatedStyle(() => {
      const { scale, x, y } = zoom.get()
      return { transform: [{ scale }, { translateX: x }, { translateY: y }] }
    }),
    /** Zooms by a factor around a point, seen from the middle of the frame. */
    zoomBy(factor: number, at: Point) {
      const now = zoom.get()
      place(zoomAt(now, Math.max(1, now.scale * factor), at, frame))
    },
    reset: () => place(UNZOOMED),
  }
}
