import type { BackKey } from '#/platform/backKey'

const listeners: (() => boolean)[] = []

/** A keyboard's nearest thing to a phone's back key. */
const press = (event: KeyboardEvent) => {
  if (event.key !== 'Escape' || document.querySelector('dialog[open]')) return
  if (listeners.toReversed().some((listener) => listener())) event.preventDefault()
}

export const backKey: BackKey = {
  watch(listener) {
    if (listeners.length === 0) document.addEventListener('keydown', press)
    listeners.push(listener)
    return () => {
      const index = listeners.lastIndexOf(listener)
      if (index >= 0) listeners.splice(index, 1)
      if (listeners.length === 0) document.removeEventListener('keydown', press)
    }
  },
}
