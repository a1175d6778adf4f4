import { useEffect, useEffectEvent, useRef, useState } from 'react'
import {
  type HostInstance,
  Keyboard,
  type KeyboardEvent,
  Platform,
  View,
  type ViewProps,
} from 'react-native'

/** Only iOS sends an event before the keyboard moves. */
const [SHOW, HIDE] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const)

/**
 * Leaves free what the keyboard covers of this view. The toolkit's own takes the place of a view in
 * its parent for that on the screen: below a header, the keyboard would still cover a part of it.
 */
export function KeyboardAvoider({ onLayout, style, ...rest }: ViewProps) {
  const frame = useRef<HostInstance>(null)
  const keyboardTop = useRef(0)
  const [covered, setCovered] = useState(0)

  function makeRoom() {
    const top = keyboardTop.current
    if (!top) return setCovered(0)
    frame.current?.measureInWindow((_x, y, _width, height) => {
      // What is about to slide in lies below all of the screen, and has no room to leave there.
      setCovered(y < top ? Math.max(0, y + height - top) : 0)
    })
  }
  const follow = useEffectEvent((event: KeyboardEvent, top: number) => {
    keyboardTop.current = top
    Keyboard.scheduleLayoutAnimation(event)
    makeRoom()
  })
  useEffect(() => {
    // A keyboard that fades out is reported as shown, with an empty frame.
    const shown = Keyboard.addListener(SHOW, (event) => follow(event, event.endCoordinates.screenY))
    const hidden = Keyboard.addListener(HIDE, (event) => follow(event, 0))
    return () => {
      shown.remove()
      hidden.remove()
    }
  }, [])

  return (
    <View
      {...rest}
      ref={frame}
      onLayout={(event) => {
        makeRoom()
        onLayout?.(event)
      }}
      style={[style, covered > 0 && { paddingBottom: covered }]}
    />
  )
}
