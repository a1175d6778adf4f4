import { AppState } from 'react-native'

export type LifecycleState = 'active' | 'background' | 'inactive'

export interface Lifecycle {
  state(): LifecycleState
  watch(listener: (state: LifecycleState) => void): () => void
}

const plain = (state: string | null | undefined): LifecycleState =>
  state === 'active' || state === 'background' ? state : 'inactive'

export const lifecycle: Lifecycle = {
  state: () => plain(AppState.currentState),
  watch(listener) {
    const subscription = AppState.addEventListener('change', (state) => listener(plain(state)))
    return () => subscription.remove()
  },
}
