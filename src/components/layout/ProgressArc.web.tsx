import { useEffect, useState } from 'react'
import type { ProgressArcProps } from '#/components/layout/ProgressArc'
import { SPEED } from '#/components/layout/useAnimatedTimingValue'
import { transition } from '#/platform/motion'

export function ProgressArc({ length, share, animate, ...rest }: ProgressArcProps) {
  // Drawn empty first, so that there is a change to animate.
  const [shown, setShown] = useState(animate ? 0 : share)
  useEffect(() => setShown(share), [share])
  const timing = animate ? transition({ duration: SPEED.extraSlow }) : {}
  return (
    <path
      {...rest}
      fill="none"
      strokeLinecap="round"
      strokeDasharray={length}
      strokeDashoffset={(1 - shown) * length}
      style={{ ...(timing as object), transitionProperty: 'stroke-dashoffset' }}
    />
  )
}
