import { Keyboard as SystemKeyboard } from 'react-native'

export interface Keyboard {
  /** Tells the height of the keyboard once it stands on the screen, and 0 once it is gone. */
  watch(listener: (height: number) => void): () => void
  /** Whether it stands on the screen, as far as the phone has told. */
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
