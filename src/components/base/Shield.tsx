import { View, type ViewProps } from 'react-native'

/** Takes all touches in its place. Phones would leave out a view that draws nothing. */
export function Shield(props: Omit<ViewProps, 'children'>) {
  return <View collapsable={false} {...props} />
}
