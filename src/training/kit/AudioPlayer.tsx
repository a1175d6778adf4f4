import { useEffect, useRef, useState } from 'react'
import { CornerButton } from '#/components/base/CornerButton'
import { Sound } from '#/design/icons/Sound'
import { Stop } from '#/design/icons/Stop'
import { IconSizes } from '#/design/tokens'
import type { SoundSource } from '#/platform/sound'
import { createRecording } from '#/training/kit/recording'

/** Plays and stops the recording of a page, from its header. */
export function AudioPlayer({ source }: { source: SoundSource }) {
  const [isPlaying, setIsPlaying] = useState(false)
  const recording = useRef<ReturnType<typeof createRecording>>(undefined)
  useEffect(() => {
    const current = createRecording(source, setIsPlaying)
    recording.current = current
    return () => {
      current.release()
      setIsPlaying(false)
    }
  }, [source])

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
