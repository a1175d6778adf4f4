import { type MouseEvent, useRef } from 'react'
import type { SidewaysDragArea as PhoneArea } from '#/components/layout/SidewaysDragArea'

/**
 * The gesture package drops the `touchAction` of its detectors when gestures are configured again,
 * and a finger could then scroll from nowhere within.
 */
const styles = '.sideways-drag * { touch-action: pan-y !important }'

/** Pixels that the mouse may move during a click. */
const CLICK_SLOP = 10

export const SidewaysDragArea: typeof PhoneArea = ({ children }) => {
  const start = useRef(0)

  /** Browsers end a drag with a click on what was dragged. */
  const ignoreAfterDrag = (event: MouseEvent) => {
    // Keys and screen readers click without a pointer.
    if (event.detail > 0 && Math.abs(event.clientX - start.current) > CLICK_SLOP) {
      event.stopPropagation()
      event.preventDefault()
    }
  }
  return (
    <div
      className="sideways-drag"
      onPointerDownCapture={({ clientX }) => {
        start.current = clientX
      }}
      onClickCapture={ignoreAfterDrag}
    >
      <style href="sideways-drag" precedence="default">
        {styles}
      </style>
      {children}
    </div>
  )
}
