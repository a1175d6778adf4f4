import { Vibration as SystemVibration } from 'react-native'

export interface Vibration {
  /** Pauses and vibrations by turns, in milliseconds. */
  start(pattern: readonly number[]): void
  cancel(): void
}

export const vibration: Vibration = {
  start: (pattern) => SystemVibration.vibrate([...pattern]),
  cancel: () => SystemVibration.cancel(),
}
