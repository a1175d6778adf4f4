import { useEventListener } from 'expo'
import { VideoView as SystemVideoView, useVideoPlayer } from 'expo-video'
import { useEffect } from 'react'
import { Platform, type ViewProps } from 'react-native'
import { lifecycle } from '#/platform/lifecycle'

export interface VideoViewProps extends Pick<ViewProps, 'style' | 'testID' | 'accessibilityLabel'> {
  /** An address, or a clip of the app (what `require` gives for its file). */
  source: string | number
  /** Plays at once unless false; later changes pause it and let it go on. */
  playing?: boolean
  muted?: boolean
  loop?: boolean
  /** Shows the system's own buttons. */
  controls?: boolean
  /** Whether the frame is filled, cutting the picture, or holds all of it. */
  fit?: 'cover' | 'contain'
  /** The first picture is there. */
  onReady?(): void
  onEnd?(): void
  onError?(message: string): void
}

export function VideoView({
  source,
  playing = true,
  muted = false,
  loop = false,
  controls = false,
  fit = 'contain',
  onReady,
  onEnd,
  onError,
  ...view
}: VideoViewProps) {
  const player = useVideoPlayer(source)

  useEffect(() => {
    player.muted = muted
    player.loop = loop
    player.keepScreenOnWhilePlaying = !muted
    // Else music apps stop for good. On iPhones they would stay quiet until the app ends its audio session.
    if (Platform.OS === 'android') player.audioMixingMode = 'duckOthers'
  }, [player, muted, loop])

  useEffect(() => {
    if (playing) player.play()
    else player.pause()
  }, [player, playing])

  // The system pauses videos in the background. With controls the user may have done so.
  useEffect(() => {
    if (!playing || controls) return
    return lifecycle.watch((state) => {
      if (state === 'active') player.play()
    })
  }, [player, playing, controls])

  useEventListener(player, 'playToEnd', () => onEnd?.())
  useEventListener(player, 'statusChange', ({ error }) => {
    if (error) onError?.(error.message)
  })

  return (
    <SystemVideoView
      {...view}
      player={player}
      contentFit={fit}
      nativeControls={controls}
      // Moves, fades and is cut off with the views around it.
      surfaceType="textureView"
      onFirstFrameRender={onReady}
    />
  )
}
