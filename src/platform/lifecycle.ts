import { AppState } from 'react-native'

export type LifecycleState = 'active' | 'background' | 'inactive'

export interface Lifecycle {
  state(): LifecycleState
  watch(listener: (state: LifecycleState) => void): () => void
}

const toLifecycleState = (state: string | null | undefined): LifecycleState =>
  state === 'active' || state === 'background' ? state : 'inactive'

export const lifecycle: Lifecycle = {
  state: () => toLifecycleState(AppState.currentState),
  watch(listener) {
    const subscription = AppState.addEventListener('change', (state) =>
      listener(toLifecycleState(state)),
    )
    return () => subscription.remove()
  },
}
