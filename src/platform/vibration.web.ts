import { simulatedPhone } from '#/platform/simulatedPhone'
import type { Vibration } from '#/platform/vibration'

let repeating: ReturnType<typeof setInterval> | undefined

export const vibration: Vibration = {
  start(pattern, repeat = false) {
    simulatedPhone.record({ kind: 'vibrate' })
    vibration.cancel()
    // A phone's pattern begins with a pause, a browser's with a vibration.
    const vibrate = () => navigator.vibrate?.([0, ...pattern])
    vibrate()
    if (repeat) {
      const length = pattern.reduce((sum, part) => sum + part, 0)
      repeating = setInterval(vibrate, length)
    }
  },
  cancel() {
    clearInterval(repeating)
    navigator.vibrate?.(0)
  },
}
