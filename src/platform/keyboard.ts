import { Keyboard as SystemKeyboard } from 'react-native'

export interface Keyboard {
  /** Tells the height of the keyboard once it stands on the screen, and 0 once it is gone. */
  watch(listener: (height: number) => void): () => void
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
  dismiss: () => SystemKeyboard.dismiss(),
}
