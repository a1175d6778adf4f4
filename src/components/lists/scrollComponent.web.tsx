import { ScrollView, type ScrollViewProps } from 'react-native'

/**
 * Leaves out the last event of a scroll, which comes 100 ms later, when the list has been hidden since: it
 * would report the offset 0, and the list would draw its first rows instead of those that the user comes
 * back to.
 */
export const renderScrollComponent = ({ onScroll, ...rest }: ScrollViewProps) => (
  <ScrollView
    {...rest}
    onScroll={(event) => {
      if (event.nativeEvent.layoutMeasurement.height) onScroll?.(event)
    }}
  />
)
