import { useEffect, useState } from 'react'
import { AccessibilityInfo, Image, StyleSheet, View } from 'react-native'
import { backdropClip, backdropPicture } from '#/design/backdrop'
import { DarkPalette } from '#/design/palettes'
import { animation, MovingView, pausedAnimation, transition } from '#/platform/motion'
import { VideoView } from '#/platform/VideoView'

const { level0 } = DarkPalette.background

/**
 * The clip behind the upper half of the signed-out screens. Until it plays, and where it can't, a
 * slowly drifting picture is in its place.
 */
export function Backdrop() {
  const [hasPicture, setHasPicture] = useState(false)
  const [isPlaying, setIsPlaying] = useState(false)
  const wantsClip = useWantsClip()
  return (
    <View aria-hidden pointerEvents="none" style={StyleSheet.absoluteFill}>
      <View style={styles.frame}>
        <MovingView style={[styles.drift, isPlaying && pausedAnimation]}>
          <Image
            source={backdropPicture}
            resizeMode="cover"
            onLoad={() => setHasPicture(true)}
            style={styles.fill}
          />
        </MovingView>
        {wantsClip ? (
          <MovingView style={[styles.clip, isPlaying && styles.visible]}>
            <VideoView
              source={backdropClip}
              muted
              loop
              fit="cover"
              onReady={() => setIsPlaying(true)}
              onError={() => setIsPlaying(false)}
              style={styles.fill}
            />
          </MovingView>
        ) : null}
      </View>
      <MovingView style={[styles.shade, hasPicture || isPlaying ? undefined : styles.closed]} />
    </View>
  )
}

/** Not with reduced motion, and not before the first screen. */
function useWantsClip() {
  const [wants, setWants] = useState(false)
  useEffect(() => {
    AccessibilityInfo.isReduceMotionEnabled().then((isReduced) => setWants(!isReduced))
  }, [])
  return wants
}

const rest = { transform: [{ scale: 1.05 }, { translateX: '-2%' }] } as const
const far = { transform: [{ scale: 1.15 }, { translateX: '4%' }] } as const

const styles = StyleSheet.create({
  // Dimmed, since the product's name is drawn on it.
  frame: { width: '100%', height: '50%', overflow: 'hidden', opacity: 0.8 },
  fill: { width: '100%', height: '100%' },
  drift: {
    ...StyleSheet.absoluteFill,
    ...rest,
    ...animation({ from: rest, to: far }, { duration: 20_000, repeat: 'back' }),
  },
  clip: { ...StyleSheet.absoluteFill, opacity: 0, ...transition({ duration: 500 }) },
  visible: { opacity: 1 },
  shade: {
    ...StyleSheet.absoluteFill,
    backgroundImage: `linear-gradient(transparent 25%, ${level0} 50%)`,
    transform: [{ translateY: '0%' }],
    ...transition({ duration: 500 }),
  },
  closed: { transform: [{ translateY: '-50%' }] },
})
