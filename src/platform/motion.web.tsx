import { View, type ViewStyle } from 'react-native'
import type * as Phone from '#/platform/motion'

export const MovingView: typeof Phone.MovingView = View

/** Whether the user prefers reduced motion. */
const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches

const moving = (style: object) => (isStill ? {} : style) as ViewStyle
const ms = (time = 0) => `${time}ms`
const easing = (curve: Phone.Timing['curve']) => (curve ? `cubic-bezier(${curve.join()})` : 'ease')

export const transition: typeof Phone.transition = ({ duration, delay, curve }) =>
  moving({
    transitionProperty: 'opacity, transform',
    transitionDuration: ms(duration),
    transitionDelay: ms(delay),
    transitionTimingFunction: easing(curve),
  })

export const pausedAnimation: typeof Phone.pausedAnimation = moving({
  animationPlayState: 'paused',
})

export const animation: typeof Phone.animation = (keyframes, timing) =>
  moving({
    animationKeyframes: Object.fromEntries(
      Object.entries(keyframes).map(([place, style]) => [place, inCss(style)]),
    ),
    animationDuration: ms(timing.duration),
    animationDelay: ms(timing.delay),
    animationTimingFunction: easing(timing.curve),
    animationIterationCount: timing.repeat ? 'infinite' : '1',
    animationDirection: timing.repeat === 'back' ? 'alternate' : 'normal',
    // Where the view's own style is the end, an animation that held it would keep it from moving on.
    animationFillMode: 'to' in keyframes ? 'both' : 'backwards',
  })

/** The toolkit understands `transform` in styles, but not in keyframes. */
function inCss({ transform, ...style }: ViewStyle) {
  if (!Array.isArray(transform)) return style
  const steps = transform.flatMap((step) => Object.entries(step))
  const text = steps.map(([name, value]) => {
    const isLength = typeof value === 'number' && name.startsWith('translate')
    return `${name}(${value}${isLength ? 'px' : ''})`
  })
  return { ...style, transform: text.join(' ') }
}
