import { type LoadedSound, type SoundSource, sound } from '#/platform/sound'

/**
 * A sound with a play and stop button. It loads with the first play and stays loaded until it is
 * released. `onChange` is called with the new state.
 */
export function createRecording(source: SoundSource, onChange: (isPlaying: boolean) => void) {
  let loaded: LoadedSound | undefined
  let isPlaying = false
  let isBusy = false
  let isReleased = false

  function setPlaying(next: boolean) {
    isPlaying = next
    if (!isReleased) onChange(next)
  }

  async function stop() {
    setPlaying(false)
    await loaded?.stop()
  }

  async function loadAndPlay() {
    const first = await sound.load(source)
    if (isReleased) return first.unload()
    // A page can close just then, and a sound that is unloaded can't be rewound.
    first.watchEnd(() => void stop().catch(() => undefined))
    try {
      await first.play()
    } catch (error) {
      first.unload()
      throw error
    }
    // Released while it began to play.
    if (isReleased) return first.unload()
    loaded = first
    setPlaying(true)
  }

  async function replay(recording: LoadedSound) {
    await recording.play()
    setPlaying(true)
  }

  return {
    /** Ignored while the sound is still loading. */
    async toggle() {
      if (isBusy) return
      isBusy = true
      try {
        if (isPlaying) await stop()
        else if (loaded) await replay(loaded)
        else await loadAndPlay()
      } catch {
        // The next press tries again.
      }
      isBusy = false
    },
    release() {
      isReleased = true
      loaded?.unload()
    },
  }
}
