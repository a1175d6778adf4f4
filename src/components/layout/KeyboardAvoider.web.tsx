import { useEffect, useState } from 'react'
import { View, type ViewProps } from 'react-native'
import { keyboard } from '#/platform/keyboard'

/** The toolkit's own does nothing in a browser; this one makes room for the simulated keyboard. */
export function KeyboardAvoider({ style, ...rest }: ViewProps) {
  const [height, setHeight] = useState(0)
  useEffect(() => keyboard.watch(setHeight), [])
  return <View {...rest} style={[style, height > 0 && { paddingBottom: height }]} />
}
