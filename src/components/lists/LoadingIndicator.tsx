import type { ViewProps } from 'react-native'
import { SPEED } from '#/components/layout/useAnimatedTimingValue'
import { LightPalette } from '#/design/palettes'
import { animation, MovingView } from '#/platform/motion'

type LoadingIndicatorProps = ViewProps & {
  backgroundColor?: string
  /** Keeps the block from pulsing. */
  opacity?: number
}

/** A pulsing block in the place of what is being loaded. */
export function LoadingIndicator({
  backgroundColor = LightPalette.background.level1,
  opacity,
  style,
  ...rest
}: LoadingIndicatorProps) {
  const motion = opacity === undefined ? pulse : { opacity }
  return <MovingView {...rest} style={[{ backgroundColor }, motion, style]} />
}

const pulse = animation(
  { from: { opacity: 0.3 }, to: { opacity: 1 } },
  { duration: SPEED.extraSlow, repeat: 'back' },
)
