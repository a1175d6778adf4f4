import { Platform } from 'react-native'

/** A sound of the app (what `require` gives for its file) or an address. */
export type SoundSource = number | string

export interface LoadedSound {
  /** Plays from the beginning. */
  play(): Promise<void>
  /** Stops and goes back to the beginning. */
  stop(): Promise<void>
  /** Lets go of the sound, playing or not. */
  unload(): void
  /** Hears when the sound has played to its end. */
  watchEnd(listener: () => void): () => void
}

export interface Sound {
  /**
   * Makes a sound ready. It is heard even when the phone is set to silent, ends when the app goes
   * to the background, and leaves other apps' sounds on.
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
