import type * as Phone from '#/platform/keepFocus'

export const keepFocus: typeof Phone.keepFocus = (view) => {
  // In a browser a view is its element.
  const element = view as unknown as HTMLElement | null
  element?.addEventListener('blur', stay)
}

/**
 * Browsers take the focus from a button in the moment that it is disabled. The toolkit lets no press
 * of such a one through either, so the browser needn't know.
 */
function stay({ target, relatedTarget }: FocusEvent) {
  if (relatedTarget || !(target instanceof HTMLButtonElement) || !target.disabled) return
  queueMicrotask(() => {
    target.disabled = false
    target.focus({ preventScroll: true })
  })
}
