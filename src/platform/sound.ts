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
   * Loads a sound. It plays even when the phone is set to silent, and doesn't interrupt other apps'
   * sounds. The system pauses it while the app is in the background, and plays it on afterwards.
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
      // `remove` would leave it playing, with nobody to stop it.
      unload: () => player.release(),
      watchEnd(listener) {
        const subscription = player.addListener('playbackStatusUpdate', ({ didJustFinish }) => {
          if (didJustFinish) listener()
        })
        return () => subscription.remove()
      },
    }
  },
}
