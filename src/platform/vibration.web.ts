import { simulatedPhone } from '#/platform/simulatedPhone'
import type { Vibration } from '#/platform/vibration'

export const vibration: Vibration = {
  start(pattern) {
    simulatedPhone.record({ kind: 'vibrate' })
    // A phone's pattern begins with a pause, a browser's with a vibration.
    navigator.vibrate?.([0, ...pattern])
  },
  cancel: () => void navigator.vibrate?.(0),
}
