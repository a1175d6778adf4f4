export interface Position {
  lat: number
  lng: number
}

export interface Location {
  /** Where the device is now. Fails without the permission and when no position can be had. */
  current(): Promise<Position>
}

export const location: Location = {
  async current() {
    const { getCurrentPositionAsync } = await import('expo-location')
    const { coords } = await getCurrentPositionAsync()
    return { lat: coords.latitude, lng: coords.longitude }
  },
}
