import type { Keyboard } from '#/platform/keyboard'
import { playedPhone } from '#/platform/playedPhone'

/** Whether a keyboard on the screen covers some of the page. */
const isShown = () => {
  const { innerHeight, visualViewport } = window
  const { height, scale } = visualViewport ?? { height: innerHeight, scale: 1 }
  return keyboard.isVisible() || height * scale < innerHeight - 100
}

// Browsers on phones keep the focused field above their keyboard by themselves.
export const keyboard: Keyboard = {
  watch: (listener) =>
    playedPhone.watch((event) => {
      if (event.kind === 'set' && event.settings.keyboard !== undefined) {
        listener(event.settings.keyboard)
      }
    }),
  isVisible: () => Boolean(playedPhone.settings.keyboard),
  dismiss() {
    // Whoever types on another one has to keep their place.
    if (!isShown()) return
    const { activeElement } = document
    // Other controls bring up no keyboard.
    if (activeElement instanceof HTMLElement && activeElement.matches('input, textarea')) {
      activeElement.blur()
    }
    if (keyboard.isVisible()) playedPhone.set({ keyboard: 0 })
  },
}
