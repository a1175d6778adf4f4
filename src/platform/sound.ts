import { Platform } from 'react-native'

/** A sound of the app (what `require` gives for its file) or an address. */
export type SoundSource = number | string

export interface LoadedSound {
  /** Plays from the beginning. */
  play(): Promise<void>
  /** Stops and goes back to the beginning. */
  stop(): Promise<void>
  /** Stops the sound and releases its memory. */
  unload(): void
  /** Called each time that the sound has played to its end. */
  watchEnd(listener: () => void): () => void
}

export interface Sound {
  /**
   * Loads a sound. It plays even when the phone is set to silent, stops when the app goes
   * to the background, and doesn't interrupt other apps' sounds.
   */
  load(source: SoundSource): Promise<LoadedSound>
}

export const sound: Sound = {
  async load(source) {
    const { createAudioPlayer, setAudioModeAsync } = await import('expo-audio')
    await setAudioModeAsync({
      playsInSilentMode: true,
      allowsRecording: false,
      shouldPlayInBackground: false,
      shouldRouteThroughEarpiece: false,
      interruptionMode: Platform.OS === 'ios' ? 'mixWithOthers' : 'duckOthers',
    })
    const player = createAudioPlayer(source)
    return {
      async play() {
        await player.seekTo(0)
        player.play()
      },
      async stop() {
        player.pause()
        await player.seekTo(0)
      },
      unload: () => player.remove(),
      watchEnd(listener) {
        const subscription = player.addListener('playbackStatusUpdate', ({ didJustFinish }) => {
          if (didJustFinish) listener()
        })
        return () => subscription.remove()
      },
    }
  },
}
