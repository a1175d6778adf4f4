import { type HostInstance, Keyboard as SystemKeyboard, TextInput } from 'react-native'

export interface Keyboard {
  /** Called with the keyboard's height once it is open, and with 0 once it is closed. */
  watch(listener: (height: number) => void): () => void
  /** Whether it is open, by the last event of the phone. */
  isVisible(): boolean
  dismiss(): void
  /** Gives the place of the focused text input within this view, unless it is in another. */
  measureField(view: HostInstance, onMeasure: (top: number, height: number) => void): void
}

export const keyboard: Keyboard = {
  watch(listener) {
    const shown = SystemKeyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
      listener(endCoordinates.height),
    )
    const hidden = SystemKeyboard.addListener('keyboardDidHide', () => listener(0))
    return () => {
      shown.remove()
      hidden.remove()
    }
  },
  isVisible: () => SystemKeyboard.isVisible(),
  dismiss: () => SystemKeyboard.dismiss(),
  measureField: (view, onMeasure) =>
    TextInput.State.currentlyFocusedInput()?.measureLayout(
      view,
      (_x, top, _width, height) => onMeasure(top, height),
      () => undefined,
    ),
}
