import { type ComponentRef, useEffect, useEffectEvent, useRef } from 'react'
import { View } from 'react-native'
import type { FlingAreaProps } from '#/components/layout/FlingArea'
import { watchScrolling } from '#/components/layout/watchScrolling'

export function FlingArea({ onFling, onScrollStart, ...rest }: FlingAreaProps) {
  const view = useRef<ComponentRef<typeof View>>(null)
  const start = useEffectEvent(onScrollStart)
  const fling = useEffectEvent(onFling)

  useEffect(() => {
    // In a browser a view is its element.
    const area = view.current as unknown as HTMLElement
    return watchScrolling(area, {
      onStart: () => start(),
      onBeyond: (direction) => fling(direction),
    })
  }, [])
  return <View ref={view} {...rest} />
}
