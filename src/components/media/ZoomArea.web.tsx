import { type ComponentRef, useEffect, useEffectEvent, useRef } from 'react'
import { View } from 'react-native'
import type { ZoomAreaProps } from '#/components/media/ZoomArea'
import type { PageSwipes } from '#/components/media/zoom'

/** Which movements of a finger are the browser's. It names them by where the page then scrolls. */
const touchActions: Record<PageSwipes, string> = {
  both: 'pan-x',
  left: 'pan-right',
  right: 'pan-left',
  none: 'none',
}

/** How much a wheel or a trackpad zooms; what a pinch on a trackpad sends are smaller steps. */
const SPEED = { wheel: 0.002, pinch: 0.01 }

export function ZoomArea({ swipes, onZoom, children, ...rest }: ZoomAreaProps) {
  const view = useRef<ComponentRef<typeof View>>(null)
  const zoom = useEffectEvent(onZoom)

  useEffect(() => {
    // In a browser a view is its element.
    const area = view.current as unknown as HTMLElement
    function turn(event: WheelEvent) {
      const { deltaX, deltaY, ctrlKey, clientX, clientY } = event
      // Sideways it turns the pages.
      if (Math.abs(deltaX) > Math.abs(deltaY)) return
      event.preventDefault()
      const { left, top, width, height } = area.getBoundingClientRect()
      const factor = Math.exp(-deltaY * (ctrlKey ? SPEED.pinch : SPEED.wheel))
      zoom(factor, { x: clientX - left - width / 2, y: clientY - top - height / 2 })
    }
    area.addEventListener('wheel', turn, { passive: false })
    return () => area.removeEventListener('wheel', turn)
  }, [])

  useEffect(() => {
    const area = view.current as unknown as HTMLElement
    area.dataset.zoomArea = ''
    area.style.touchAction = touchActions[swipes]
  }, [swipes])

  return (
    <View ref={view} {...rest}>
      <style href="zoomArea" precedence="default">
        {sameWithin}
      </style>
      {children}
    </View>
  )
}

/** What recognises gestures takes all movements for itself, each time that anything changes. */
const sameWithin = '[data-zoom-area] * { touch-action: inherit !important }'
