import type { MediaLibrary } from '#/platform/mediaLibrary'
import { simulatedPhone } from '#/platform/simulatedPhone'

export const mediaLibrary: MediaLibrary = {
  async save(uri, name) {
    simulatedPhone.record({ kind: 'save', name })
    const href = URL.createObjectURL(await (await fetch(uri)).blob())
    Object.assign(document.createElement('a'), { href, download: name }).click()
    // The browser has taken the file by then; until it has, the address must hold.
    setTimeout(() => URL.revokeObjectURL(href), 60_000)
  },
}
