import type { BackKey } from '#/platform/backKey'

const listeners: (() => boolean)[] = []

const isHandled = () => listeners.toReversed().some((listener) => listener())

/** Escape stands in for a phone's back key. Native dialogs of the browser handle it themselves. */
const pressKey = (event: KeyboardEvent) => {
  if (event.key !== 'Escape' || document.querySelector('dialog[open]')) return
  if (isHandled()) event.preventDefault()
}

/** An entry ahead of the page, so that going back in the browser arrives here first. */
const standAhead = () => history.pushState(null, '')

const pressButton = () => {
  const dialog = [...document.querySelectorAll<HTMLDialogElement>('dialog[open]')].at(-1)
  dialog?.requestClose()
  if (dialog || isHandled()) return standAhead()
  history.back()
  // Where the browser has nothing before the app, it stays.
  setTimeout(standAhead, 300)
}

const start = () => {
  document.addEventListener('keydown', pressKey)
  window.addEventListener('popstate', pressButton)
  standAhead()
}

let hasStarted = false

export const backKey: BackKey = {
  watch(listener) {
    if (!hasStarted) start()
    hasStarted = true
    listeners.push(listener)
    return () => {
      const index = listeners.lastIndexOf(listener)
      if (index >= 0) listeners.splice(index, 1)
    }
  },
}
