import { useEffect, useState } from 'react'
import { type KeyboardAvoidingViewProps, View } from 'react-native'
import { keyboard } from '#/platform/keyboard'

/** The toolkit's own does nothing in a browser; this one makes room for the keyboard told of there. */
export function KeyboardAvoider({
  behavior,
  keyboardVerticalOffset: _,
  contentContainerStyle: __,
  enabled = true,
  style,
  ...rest
}: KeyboardAvoidingViewProps) {
  const [height, setHeight] = useState(0)
  useEffect(() => keyboard.watch(setHeight), [])
  const room = behavior === 'padding' ? { paddingBottom: height } : { marginBottom: height }
  return <View {...rest} style={[style, enabled && height > 0 && room]} />
}
