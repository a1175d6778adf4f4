import { playedPhone } from '#/platform/playedPhone'
import type { Sound } from '#/platform/sound'

const bareName = (path: string) => path.replace(/^.*\//, '').replace(/\..*$/, '')

export const sound: Sound = {
  async load(source) {
    const { Asset } = await import('expo-asset')
    const asset = Asset.fromModule(source)
    const name = asset.name || bareName(asset.uri)
    const audio = new Audio(asset.uri)
    const stop = () => {
      if (!audio.paused) playedPhone.record({ kind: 'sound', name, action: 'stop' })
      audio.pause()
      audio.currentTime = 0
    }
    return {
      async play() {
        playedPhone.record({ kind: 'sound', name, action: 'play' })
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
