import { BackHandler } from 'react-native'

export interface BackKey {
  /** The newest listener is called first; when it returns true, no other is called. */
  watch(listener: () => boolean): () => void
}

export const backKey: BackKey = {
  watch(listener) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', listener)
    return () => subscription.remove()
  },
}
