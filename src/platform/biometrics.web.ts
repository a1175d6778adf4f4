import type { Biometrics } from '#/platform/biometrics'
import { simulatedPhone } from '#/platform/simulatedPhone'

/** About how long a person takes to touch a sensor, and leaves time to cancel. */
const touchTime = 2000

let cancelPrompt = () => {}

export const biometrics: Biometrics = {
  isEnrolled: async () => (simulatedPhone.settings.biometrics ?? 'none') !== 'none',
  confirm: () =>
    new Promise((resolve) => {
      const touch = () => resolve(simulatedPhone.settings.biometrics === 'accept')
      const timer = setTimeout(touch, touchTime)
      cancelPrompt = () => {
        clearTimeout(timer)
        resolve(false)
      }
    }),
  cancel: async () => cancelPrompt(),
}
