import { simulatedPhone } from '#/platform/simulatedPhone'
import type { Sound } from '#/platform/sound'

/** The sound's name without the folder before it, and the build's mark and the type behind it. */
const bareName = (address: string) => address.replace(/^.*\//, '').replace(/\..*$/, '')

export const sound: Sound = {
  async load(source) {
    // In a browser a file of the app is known by its address.
    const address = String(source)
    const name = bareName(address)
    const audio = new Audio(address)
    const stop = () => {
      if (!audio.paused) simulatedPhone.record({ kind: 'sound', name, action: 'stop' })
      audio.pause()
      audio.currentTime = 0
    }
    return {
      async play() {
        simulatedPhone.record({ kind: 'sound', name, action: 'play' })
        audio.currentTime = 0
        // Until the page is first touched a browser lets no sound out; the app goes on without.
        await audio.play().catch(() => undefined)
      },
      stop: async () => stop(),
      unload: stop,
      watchEnd(listener) {
        audio.addEventListener('ended', listener)
        return () => audio.removeEventListener('ended', listener)
      },
    }
  },
}
