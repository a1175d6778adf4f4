import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated'

/** Milliseconds. */
export const SPEED = {
  extraSlow: 1000,
  slower: 500,
  slow: 375,
  default: 250,
  fast: 150,
} as const

/** An animated value with the function that moves it to its end, and the one that brings it back. */
export function useAnimatedTimingValue(
  start = 0,
  end = 1,
  showDuration: number = SPEED.slow,
  hideDuration: number = SPEED.fast,
): [show: () => void, hide: () => void, value: SharedValue<number>] {
  const value = useSharedValue(start)
  const show = () => value.set(withTiming(end, { duration: showDuration }))
  const hide = () => value.set(withTiming(start, { duration: hideDuration }))
  return [show, hide, value]
}
