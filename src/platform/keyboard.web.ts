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
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur()
    if (playedPhone.settings.keyboard) playedPhone.set({ keyboard: 0 })
  },
}
