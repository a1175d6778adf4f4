import { BackHandler } from 'react-native'

export interface BackKey {
  /** The listener that was added last hears a press first; true from it ends the press there. */
  watch(listener: () => boolean): () => void
}

export const backKey: BackKey = {
  watch(listener) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', listener)
    return () => subscription.remove()
  },
}
