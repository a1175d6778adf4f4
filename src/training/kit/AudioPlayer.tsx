import { useIsFocused } from '@react-navigation/core'
import { useEffect, useRef, useState } from 'react'
import { CornerButton } from '#/components/base/CornerButton'
import { Sound } from '#/design/icons/Sound'
import { Stop } from '#/design/icons/Stop'
import { IconSizes } from '#/design/tokens'
import { lifecycle } from '#/platform/lifecycle'
import type { SoundSource } from '#/platform/sound'
import { createRecording } from '#/training/kit/recording'

/** Plays and stops the recording of a page, from its header. */
export function AudioPlayer({ source }: { source: SoundSource }) {
  const [isPlaying, setIsPlaying] = useState(false)
  const isFocused = useIsFocused()
  const recording = useRef<ReturnType<typeof createRecording>>(undefined)
  useEffect(() => {
    // A page behind another tab stays mounted, and its button to stop the sound is out of reach.
    if (!isFocused) return
    const start = () => {
      recording.current = createRecording(source, setIsPlaying)
    }
    const end = () => {
      recording.current?.release()
      setIsPlaying(false)
    }
    start()
    // The system only pauses the sound when the phone is locked, and would play it on at the next unlock.
    const stopWatching = lifecycle.watch((state) => {
      if (state !== 'background') return
      end()
      start()
    })
    return () => {
      stopWatching()
      end()
    }
  }, [source, isFocused])

  const Icon = isPlaying ? Stop : Sound
  return (
    <CornerButton
      accessibilityLabel="Audio Button"
      aria-pressed={isPlaying}
      onPress={() => void recording.current?.toggle()}
    >
      <Icon size={IconSizes.m} tone="default" />
    </CornerButton>
  )
}
