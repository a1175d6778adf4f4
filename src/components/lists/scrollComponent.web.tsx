import { type SyntheticEvent, useEffect, useRef } from 'react'
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
} from 'react-native'

/** A drag has ended once the finger or the wheel has not moved for this long. */
const DRAG_END_MS = 250

export const renderScrollComponent = (props: ScrollViewProps) => <BrowserScrollView {...props} />

function BrowserScrollView({ onScroll, onScrollEndDrag, ...rest }: ScrollViewProps) {
  const dragEnd = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(dragEnd.current), [])

  // In a browser the toolkit never calls `onScrollEndDrag` itself.
  function drag({ currentTarget }: SyntheticEvent) {
    clearTimeout(dragEnd.current)
    dragEnd.current = setTimeout(() => {
      const { scrollTop, scrollHeight, clientHeight } = currentTarget as HTMLElement
      const nativeEvent = {
        contentOffset: { x: 0, y: scrollTop },
        contentSize: { width: 0, height: scrollHeight },
        layoutMeasurement: { width: 0, height: clientHeight },
      }
      onScrollEndDrag?.({ nativeEvent } as NativeSyntheticEvent<NativeScrollEvent>)
    }, DRAG_END_MS)
  }
  const gestures: object = { onTouchMove: drag, onWheel: drag }
  return (
    <ScrollView
      {...rest}
      {...gestures}
      onScroll={(event) => {
        // The last event of a scroll comes 100 ms late. When the list has been hidden since, it would report
        // the offset 0, and the list would draw its first rows instead of those that the user comes back to.
        if (event.nativeEvent.layoutMeasurement.height) onScroll?.(event)
      }}
    />
  )
}
