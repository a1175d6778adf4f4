import type { ComponentType } from 'react'
import type { ViewProps, ViewStyle } from 'react-native'
import Animated, { cubicBezier, useReducedMotion } from 'react-native-reanimated'

export interface Timing {
  /** In milliseconds, like `delay`. */
  duration: number
  delay?: number
  /** The two control points of a cubic Bézier curve, in place of the usual easing. */
  curve?: readonly [number, number, number, number]
}

interface Repetition {
  /** Starts over for ever, or goes back and forth. */
  repeat?: 'again' | 'back'
}

/** Styles by their time in the animation: "0%" to "100%". */
type Keyframes = Readonly<Record<string, ViewStyle>>

/** A view that moves by itself, off the app's own thread, as `transition` and `animation` say. */
export const MovingView: ComponentType<ViewProps> = ({ style, ...rest }) => {
  const isStill = useReducedMotion()
  return <Animated.View {...rest} style={[style, isStill && still]} />
}

const still = { animationName: 'none', transitionDuration: 0, transitionDelay: 0 } as ViewStyle

/** For a style: later changes of opacity and place take this time. */
export const transition = ({ duration, delay = 0, curve }: Timing) =>
  ({
    transitionProperty: ['opacity', 'transform'],
    transitionDuration: duration,
    transitionDelay: delay,
    transitionTimingFunction: curve ? cubicBezier(...curve) : 'ease',
  }) as ViewStyle

/** For a style whose animation nobody sees at the moment. */
export const pausedAnimation = { animationPlayState: 'paused' } as ViewStyle

/** For a style: goes through the keyframes from the moment it is shown. */
export const animation = (
  keyframes: Keyframes,
  { duration, delay = 0, curve, repeat }: Timing & Repetition,
) =>
  ({
    animationName: keyframes,
    animationDuration: duration,
    animationDelay: delay,
    animationTimingFunction: curve ? cubicBezier(...curve) : 'ease',
    animationIterationCount: repeat ? 'infinite' : 1,
    animationDirection: repeat === 'back' ? 'alternate' : 'normal',
    // Where the view's own style is the end, an animation that held it would keep it from moving on.
    animationFillMode: 'to' in keyframes ? 'both' : 'backwards',
  }) as ViewStyle
