import { useEffect, useRef } from 'react'
import { View } from 'react-native'
import type { VideoViewProps } from '#/platform/VideoView'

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
  accessibilityLabel,
  ...view
}: VideoViewProps) {
  const video = useRef<HTMLVideoElement>(null)

  useEffect(() => {
    // A browser may refuse sound before the first touch; the video then waits for its buttons.
    if (playing) video.current?.play().catch(() => undefined)
    else video.current?.pause()
  }, [playing])

  return (
    <View {...view}>
      <video
        ref={video}
        src={String(source)}
        aria-label={accessibilityLabel}
        muted={muted}
        loop={loop}
        controls={controls}
        playsInline
        onLoadedData={onReady}
        onEnded={onEnd}
        onError={({ currentTarget }) => onError?.(currentTarget.error?.message ?? '')}
        style={{ width: '100%', height: '100%', objectFit: fit }}
      />
    </View>
  )
}
