import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native'
import { useTheme } from '#/design/theme'

/** A turning wheel that says what it is. Colour: the strongest text colour, unless one is given. */
export function Spinner(props: ActivityIndicatorProps) {
  const { text } = useTheme()
  return <ActivityIndicator accessibilityLabel="Loading" color={text.contrast} {...props} />
}
