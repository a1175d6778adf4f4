import type { Keyboard } from '#/platform/keyboard'
import { simulatedPhone } from '#/platform/simulatedPhone'

/** Whether a keyboard on the screen covers some of the page. */
const isShown = () => {
  const { innerHeight, visualViewport } = window
  const { height, scale } = visualViewport ?? { height: innerHeight, scale: 1 }
  return keyboard.isVisible() || height * scale < innerHeight - 100
}

// Browsers on phones keep the focused field above their keyboard by themselves.
export const keyboard: Keyboard = {
  watch: (listener) =>
    simulatedPhone.watch((event) => {
      if (event.kind === 'set' && event.settings.keyboard !== undefined) {
        listener(event.settings.keyboard)
      }
    }),
  isVisible: () => Boolean(simulatedPhone.settings.keyboard),
  dismiss() {
    // With a hardware keyboard the focus must stay in the field.
    if (!isShown()) return
    const { activeElement } = document
    // Other controls bring up no keyboard.
    if (activeElement instanceof HTMLElement && activeElement.matches('input, textarea')) {
      activeElement.blur()
    }
    if (keyboard.isVisible()) simulatedPhone.set({ keyboard: 0 })
  },
  measureField(view, onMeasure) {
    const field = document.activeElement
    // In a browser a view is its element.
    const element = view as unknown as HTMLElement
    if (!field || !element.contains(field)) return
    const { top, height } = field.getBoundingClientRect()
    onMeasure(top - element.getBoundingClientRect().top, height)
  },
}
