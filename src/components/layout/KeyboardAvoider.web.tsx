import { useEffect, useRef, useState } from 'react'
import { type HostInstance, View, type ViewProps } from 'react-native'
import { keyboard } from '#/platform/keyboard'

/** A browser sends no events of a keyboard; this one makes room for the simulated keyboard. */
export function KeyboardAvoider({ style, ...rest }: ViewProps) {
  const view = useRef<HostInstance>(null)
  const [covered, setCovered] = useState(0)
  useEffect(
    () =>
      keyboard.watch((height) => {
        const frame = view.current as unknown as HTMLElement
        // Below it can be a tab bar, which the keyboard covers first.
        const below = Math.max(0, window.innerHeight - frame.getBoundingClientRect().bottom)
        setCovered(Math.max(0, height - below))
      }),
    [],
  )
  return <View {...rest} ref={view} style={[style, covered > 0 && { paddingBottom: covered }]} />
}
