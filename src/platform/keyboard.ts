import { Keyboard as SystemKeyboard } from 'react-native'

export interface Keyboard {
  /** Called with the keyboard's height once it is open, and with 0 once it is closed. */
  watch(listener: (height: number) => void): () => void
  /** Whether it is open, by the last event of the phone. */
  isVisible(): boolean
  dismiss(): void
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
}
