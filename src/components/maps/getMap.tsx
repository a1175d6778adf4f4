import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { LazyMapView } from '#/components/maps/LazyMapView'
import { PinTypes, type Region } from '#/components/maps/records'

/** A map that shows one place and doesn't move. It fills its container. */
export const getMap = (
  { name }: { name: string },
  latitude: number,
  longitude: number,
  latitudeDelta = 0.0922,
  longitudeDelta = 0.0421,
) => <PlaceMap name={name} {...{ latitude, longitude, latitudeDelta, longitudeDelta }} />

type PlaceMapProps = Region & { name: string }

function PlaceMap({ name, latitude, longitude, latitudeDelta, longitudeDelta }: PlaceMapProps) {
  const region = useMemo(
    () => ({ latitude, longitude, latitudeDelta, longitudeDelta }),
    [latitude, longitude, latitudeDelta, longitudeDelta],
  )
  const marker = { key: name, coordinate: region, title: name, type: PinTypes.DEFAULT }
  return (
    <View style={styles.fill}>
      <LazyMapView
        isFixed
        accessibilityLabel="Map"
        style={StyleSheet.absoluteFill}
        region={region}
        markers={[marker]}
      />
    </View>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
