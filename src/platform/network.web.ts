import type { Network, NetworkState } from '#/platform/network'
import { simulatedPhone } from '#/platform/simulatedPhone'

// Browsers don't expose the network type, and the app counts only some types as online.
const state = (): NetworkState => ({
  type: simulatedPhone.settings.network ?? (navigator.onLine ? 'wifi' : 'none'),
})

export const network: Network = {
  read: async () => state(),
  watch(listener) {
    const notify = () => listener(state())
    const stop = simulatedPhone.watch((event) => {
      if (event.kind === 'set' && event.settings.network) notify()
    })
    window.addEventListener('online', notify)
    window.addEventListener('offline', notify)
    const first = setTimeout(notify)
    return () => {
      clearTimeout(first)
      stop()
      window.removeEventListener('online', notify)
      window.removeEventListener('offline', notify)
    }
  },
}
