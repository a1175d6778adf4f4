import { channel, isEmergencyLaunch } from 'expo-updates'

/** The over-the-air update that is running. */
export interface Updates {
  /** The newest update could not start, so the system went back to an older one. */
  isEmergencyLaunch: boolean
  /** The release channel, or null for a build without one. */
  channel: string | null
}

export const updates: Updates = { isEmergencyLaunch, channel }
