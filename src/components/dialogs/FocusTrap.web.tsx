import { type ComponentRef, useEffect, useRef } from 'react'
import { View } from 'react-native'
import type { FocusTrapProps } from '#/components/dialogs/FocusTrap'
import { useTakeFocus } from '#/components/dialogs/useTakeFocus'
import { keyboard } from '#/platform/keyboard'

/** Takes the focus, lets the tab key go round inside, and gives the focus back in the end. */
export function FocusTrap(props: FocusTrapProps) {
  const view = useRef<ComponentRef<typeof View>>(null)

  useTakeFocus(view)
  useEffect(() => keyboard.dismiss(), [])
  useEffect(() => {
    // In a browser a view is its element.
    const frame = view.current as unknown as HTMLElement
    frame.addEventListener('keydown', goRound)
    return () => frame.removeEventListener('keydown', goRound)
  }, [])

  return <View ref={view} role="dialog" aria-modal tabIndex={-1} {...props} />
}

function goRound(this: HTMLElement, event: KeyboardEvent) {
  if (event.key !== 'Tab') return
  const all = this.querySelectorAll<HTMLElement>('a[href], button, input, textarea, [tabindex]')
  const stops = [...all].filter((stop) => stop.tabIndex >= 0 && stop.checkVisibility())
  const ends = event.shiftKey ? [stops.at(0), this] : [stops.at(-1) ?? this]
  if (!ends.some((end) => end === document.activeElement)) return
  event.preventDefault()
  stops.at(event.shiftKey ? -1 : 0)?.focus()
}
