import { type ComponentRef, useLayoutEffect, useRef } from 'react'
import { View } from 'react-native'
import type { FocusTrapProps } from '#/components/dialogs/FocusTrap'

/** Takes the focus, lets the tab key go round inside, and gives the focus back in the end. */
export function FocusTrap(props: FocusTrapProps) {
  const view = useRef<ComponentRef<typeof View>>(null)

  useLayoutEffect(() => {
    // In a browser a view is its element.
    const frame = view.current as unknown as HTMLElement
    const before = document.activeElement
    frame.addEventListener('keydown', goRound)
    if (!frame.contains(before)) frame.focus()
    return () => {
      if (before instanceof HTMLElement) before.focus()
    }
  }, [])

  return (
    <View
      ref={view}
      role="dialog"
      aria-modal
      tabIndex={-1}
      {...props}
      style={[{ outlineWidth: 0 }, props.style]}
    />
  )
}

function goRound(this: HTMLElement, event: KeyboardEvent) {
  if (event.key !== 'Tab') return
  const all = this.querySelectorAll<HTMLElement>('a[href], button, input, textarea, [tabindex]')
  const stops = [...all].filter((stop) => stop.tabIndex >= 0 && stop.checkVisibility())
  const ends = event.shiftKey ? [stops.at(0), this] : [stops.at(-1)]
  if (!ends.some((end) => end === document.activeElement)) return
  event.preventDefault()
  stops.at(event.shiftKey ? -1 : 0)?.focus()
}
