import { View, type ViewProps } from 'react-native'
import {
  Directions,
  GestureDetector,
  useCompetingGestures,
  useFlingGesture,
} from 'react-native-gesture-handler'

export type FlingAreaProps = ViewProps & {
  /** A finger was quickly moved up or down, and no list took the movement for itself. */
  onFling: (direction: 'up' | 'down') => void
  /** A list within starts to scroll. Browser only: on phones the list has its own event. */
  onScrollStart: () => void
}

export function FlingArea({ onFling, onScrollStart: _, ...rest }: FlingAreaProps) {
  const up = useFlingGesture({
    direction: Directions.UP,
    disableReanimated: true,
    onActivate: () => onFling('up'),
  })
  const down = useFlingGesture({
    direction: Directions.DOWN,
    disableReanimated: true,
    onActivate: () => onFling('down'),
  })
  return (
    <GestureDetector gesture={useCompetingGestures(up, down)}>
      <View {...rest} />
    </GestureDetector>
  )
}
