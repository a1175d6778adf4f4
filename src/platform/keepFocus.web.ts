import type * as Phone from '#/platform/keepFocus'

export const keepFocus: typeof Phone.keepFocus = (view) => {
  // In a browser a view is its element.
  const element = view as unknown as HTMLElement | null
  element?.addEventListener('blur', stay)
}

/**
 * Browsers blur a button as soon as it is disabled. React Native Web ignores presses on disabled
 * buttons itself, so the `disabled` attribute can go.
 */
function stay({ target, relatedTarget }: FocusEvent) {
  if (relatedTarget || !(target instanceof HTMLButtonElement) || !target.disabled) return
  queueMicrotask(() => {
    target.disabled = false
    target.focus({ preventScroll: true })
  })
}
