export interface Coordinate {
  latitude: number
  longitude: number
}

/** What a map view shows: its centre and how many degrees it spans. */
export interface Region extends Coordinate {
  latitudeDelta: number
  longitudeDelta: number
}

export const PinTypes = { USER: 'user', DEFAULT: 'default' } as const

export interface MapMarker {
  key: string | number
  coordinate: Coordinate
  /** The callout's texts. */
  title: string
  description?: string
  type: (typeof PinTypes)[keyof typeof PinTypes]
  /** The letter in the pin. */
  pinLabel?: string
}
