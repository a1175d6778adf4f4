import { useEffect } from 'react'
import Animated, {
  Easing,
  useAnimatedProps,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { SPEED } from '#/components/layout/useAnimatedTimingValue'
import { Path } from '#/platform/svg'

export type ProgressArcProps = {
  /** The whole ring, and how long its line is. */
  d: string
  length: number
  /** How much of it is drawn, from 0 to 1. */
  share: number
  animate: boolean
  stroke: string
  strokeWidth: number
}

const AnimatedPath = Animated.createAnimatedComponent(Path)

/** The filled part of a ring, which moves in the thread that draws. */
export function ProgressArc({ length, share, animate, ...rest }: ProgressArcProps) {
  const shown = useSharedValue(animate ? 0 : share)
  useEffect(() => {
    const timing = { duration: SPEED.extraSlow, easing: Easing.ease }
    shown.set(animate ? withTiming(share, timing) : share)
  }, [shown, share, animate])
  const offset = useAnimatedProps(() => ({ strokeDashoffset: (1 - shown.get()) * length }))
  return (
    <AnimatedPath
      {...rest}
      fill="none"
      strokeLinecap="round"
      strokeDasharray={[length, length]}
      animatedProps={offset}
    />
  )
}
