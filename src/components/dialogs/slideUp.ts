import { animation } from '#/platform/motion'

/** For the style of a `MovingView`: comes from this far below its place. */
export const slideUp = (height: number) =>
  animation({ from: { transform: [{ translateY: height }] } }, { duration: 200, curve: LINEAR })

const LINEAR = [0, 0, 1, 1] as const
