import { Vibration as SystemVibration } from 'react-native'

export interface Vibration {
  /** Pauses and vibrations by turns, in milliseconds, over and over when `repeat` is set. */
  start(pattern: readonly number[], repeat?: boolean): void
  cancel(): void
}

export const vibration: Vibration = {
  start: (pattern, repeat = false) => SystemVibration.vibrate([...pattern], repeat),
  cancel: () => SystemVibration.cancel(),
}
