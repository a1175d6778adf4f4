import type { Lifecycle, LifecycleState } from '#/platform/lifecycle'
import { simulatedPhone } from '#/platform/simulatedPhone'

const state = (): LifecycleState =>
  document.visibilityState === 'hidden' ? 'background' : (simulatedPhone.settings.app ?? 'active')

export const lifecycle: Lifecycle = {
  state,
  watch(listener) {
    let last = state()
    const notify = () => {
      if (state() === last) return
      last = state()
      listener(last)
    }
    const stop = simulatedPhone.watch(notify)
    document.addEventListener('visibilitychange', notify)
    return () => {
      stop()
      document.removeEventListener('visibilitychange', notify)
    }
  },
}
