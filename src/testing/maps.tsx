import type { ReactNode } from 'react'
import { View } from 'react-native'

type MapProps = { children?: ReactNode; onMapReady?: () => void }

/** Stands in for `react-native-maps`, whose views need a phone. */
export default function MapView({ onMapReady: _, ...props }: MapProps) {
  return <View {...props} />
}

type MarkerProps = { title: string; onPress: () => void; children?: ReactNode }

export const Marker = ({ title, onPress, children }: MarkerProps) => (
  <View accessible accessibilityRole="button" accessibilityLabel={title} onTouchEnd={onPress}>
    {children}
  </View>
)
