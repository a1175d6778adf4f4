import type { Network, NetworkState } from '#/platform/network'
import { playedPhone } from '#/platform/playedPhone'

// A browser does not tell on which network it is, and the app takes only some for usable.
const state = (): NetworkState => ({
  type: playedPhone.settings.network ?? (navigator.onLine ? 'wifi' : 'none'),
})

export const network: Network = {
  read: async () => state(),
  watch(listener) {
    const tell = () => listener(state())
    const stop = playedPhone.watch((event) => {
      if (event.kind === 'set' && event.settings.network) tell()
    })
    window.addEventListener('online', tell)
    window.addEventListener('offline', tell)
    const first = setTimeout(tell)
    return () => {
      clearTimeout(first)
      stop()
      window.removeEventListener('online', tell)
      window.removeEventListener('offline', tell)
    }
  },
}
