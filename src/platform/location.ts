export interface Position {
  lat: number
  lng: number
}

export interface Location {
  /** Where the device is now. Fails without the permission and when no position can be had. */
  current(): Promise<Position>
}

/** Indoors a phone may never find its position. */
const LOCATION_TIMEOUT_MS = 15_000

export const location: Location = {
  async current() {
    const { getCurrentPositionAsync } = await import('expo-location')
    let timer: ReturnType<typeof setTimeout> | undefined
    const timeout = new Promise<never>((_, reject) => {
      const error = new Error('The position could not be found in time')
      timer = setTimeout(() => reject(error), LOCATION_TIMEOUT_MS)
    })
    try {
      const { coords } = await Promise.race([getCurrentPositionAsync(), timeout])
      return { lat: coords.latitude, lng: coords.longitude }
    } finally {
      clearTimeout(timer)
    }
  },
}
