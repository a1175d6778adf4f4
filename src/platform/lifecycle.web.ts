import type { Lifecycle, LifecycleState } from '#/platform/lifecycle'
import { playedPhone } from '#/platform/playedPhone'

const state = (): LifecycleState =>
  document.visibilityState === 'hidden' ? 'background' : (playedPhone.settings.app ?? 'active')

export const lifecycle: Lifecycle = {
  state,
  watch(listener) {
    let last = state()
    const tell = () => {
      if (state() === last) return
      last = state()
      listener(last)
    }
    const stop = playedPhone.watch(tell)
    document.addEventListener('visibilitychange', tell)
    return () => {
      stop()
      document.removeEventListener('visibilitychange', tell)
    }
  },
}
