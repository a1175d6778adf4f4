import { useEffectEvent, useLayoutEffect, useRef } from 'react'
import type { OverlayProps } from '#/components/dialogs/Overlay'
import { useScreenChange } from '#/components/dialogs/useScreenChange'

/** The browser's own modal dialog: it keeps the focus inside and gives it back. */
export function Overlay({ label, onClose, children }: OverlayProps) {
  const dialog = useRef<HTMLDialogElement>(null)
  const close = useEffectEvent(onClose)
  useScreenChange(onClose)

  // Before the dialog leaves the page: it gives the focus back only from there.
  useLayoutEffect(() => {
    const shown = dialog.current
    if (!shown) return
    // Escape fires `cancel`. A second press closes the dialog without that event.
    function leave(event: Event) {
      if (event.target !== shown) return
      event.preventDefault()
      close()
    }
    shown.addEventListener('cancel', leave)
    shown.addEventListener('close', leave)
    shown.showModal()
    return () => {
      shown.removeEventListener('cancel', leave)
      shown.removeEventListener('close', leave)
      shown.close()
    }
  }, [])

  return (
    <dialog ref={dialog} className="overlay" aria-label={label} style={wholeScreen}>
      <style href="overlay" precedence="default">
        {noBackdrop}
      </style>
      {children}
    </dialog>
  )
}

/** What is shown brings its own backdrop, or none. */
const noBackdrop = '.overlay::backdrop { background: none }'

const wholeScreen = {
  display: 'flex',
  flexDirection: 'column',
  width: '100%',
  height: '100%',
  maxWidth: 'none',
  maxHeight: 'none',
  margin: 0,
  padding: 0,
  border: 0,
  outline: 0,
  overflow: 'hidden',
  background: 'none',
} as const
