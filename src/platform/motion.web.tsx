import { View, type ViewStyle } from 'react-native'
import type * as Phone from '#/platform/motion'

// The page's own styles keep still whoever asked the device for less motion.
export const MovingView: typeof Phone.MovingView = View

const ms = (time = 0) => `${time}ms`
const easing = (curve: Phone.Timing['curve']) => (curve ? `cubic-bezier(${curve.join()})` : 'ease')

export const transition: typeof Phone.transition = ({ duration, delay, curve }) =>
  ({
    transitionProperty: 'opacity, transform',
    transitionDuration: ms(duration),
    transitionDelay: ms(delay),
    transitionTimingFunction: easing(curve),
  }) as ViewStyle

export const animation: typeof Phone.animation = (keyframes, timing) =>
  ({
    animationKeyframes: keyframes,
    animationDuration: ms(timing.duration),
    animationDelay: ms(timing.delay),
    animationTimingFunction: easing(timing.curve),
    animationIterationCount: timing.repeat ? 'infinite' : '1',
    animationDirection: timing.repeat === 'back' ? 'alternate' : 'normal',
    animationFillMode: 'both',
  }) as ViewStyle
