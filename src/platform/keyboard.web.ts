import type { Keyboard } from '#/platform/keyboard'
import { playedPhone } from '#/platform/playedPhone'

// Browsers on phones keep the focused field above their keyboard by themselves.
export const keyboard: Keyboard = {
  watch: (listener) =>
    playedPhone.watch((event) => {
      if (event.kind === 'set' && event.settings.keyboard !== undefined) {
        listener(event.settings.keyboard)
      }
    }),
  dismiss() {
    const { activeElement } = document
    // Other controls bring up no keyboard, and whoever uses one has to keep their place.
    if (activeElement instanceof HTMLElement && activeElement.matches('input, textarea')) {
      activeElement.blur()
    }
    if (playedPhone.settings.keyboard) playedPhone.set({ keyboard: 0 })
  },
}
