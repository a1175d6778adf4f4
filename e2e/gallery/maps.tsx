/*
 * Shows a map with markers that can be swapped, a map without any, and the result of calling
 * `getMap` directly. Places holds the current set of markers and the title of the last one
 * pressed, so that both a press and a change of `markers` can be seen on a mounted map.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { Button } from '#/components/base/Button'
import { Text } from '#/components/base/Text'
import { getMap } from '#/components/maps/getMap'
import { Map } from '#/components/maps/Map'
import { type MapMarker, PinTypes } from '#/components/maps/records'
import type { Examples } from './examples.ts'

/**
 * The label is also the marker's key, so labels must differ within one set. They may repeat
 * between sets: Columbus and Seattle both have the key "A".
 */
const place = (
  pinLabel: string,
  title: string,
  latitude: number,
  longitude: number,
): MapMarker => ({
  key: pinLabel,
  coordinate: { latitude, longitude },
  title,
  description: `Place ${pinLabel}`,
  type: PinTypes.DEFAULT,
  pinLabel,
})

const ohio = [
  place('A', 'Columbus', 39.9612, -82.9988),
  place('B', 'Dayton', 39.7589, -84.1916),
  place('C', 'Cleveland', 41.4993, -81.6944),
]
const coasts = [place('A', 'Seattle', 47.6062, -122.3321), place('10', 'Miami', 25.7617, -80.1918)]

function Places() {
  // The button compares arrays by identity, which works because both sets are module constants and
  // go into the state uncopied. Storing a copy of `ohio` would make the comparison false, and the
  // next press would choose `ohio` again.
  const [markers, setMarkers] = useState(ohio)
  const [pressed, setPressed] = useState('none')
  return (
    <View>
      <Map markers={markers} markerPressed={({ title }) => setPressed(title)} />
      <Text>{`Pressed: ${pressed}`}</Text>
      <Button onPress={() => setMarkers(markers === ohio ? coasts : ohio)}>
        Show other places
      </Button>
    </View>
  )
}

export const maps: Examples = {
  Map: Places,
  'Map without places': () => <Map markers={[]} markerPressed={() => undefined} height={120} />,
  getMap: () => (
    <View style={{ height: 205 }}>{getMap({ name: 'Air Show' }, 39.9612, -82.9988)}</View>
  ),
}
