import { type RefObject, useEffect } from 'react'

/**
 * While active, the focus is in this view; afterwards it is back where it was, unless it has gone on
 * to something new.
 */
export function useTakeFocus(view: RefObject<unknown>, active = true): void {
  useEffect(() => {
    if (!active) return
    const before = document.activeElement
    // In a browser a view is its element.
    const frame = view.current as HTMLElement
    frame.style.outline = 'none'
    if (!frame.contains(before)) frame.focus({ preventScroll: true })
    return () => {
      const { activeElement: now, body } = document
      const isLeft = now === null || now === body || frame.contains(now)
      if (isLeft && before instanceof HTMLElement) before.focus({ preventScroll: true })
    }
  }, [view, active])
}
