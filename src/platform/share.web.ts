import { showCard } from '#/platform/browserDialog'
import { clipboard } from '#/platform/clipboard'
import { mediaLibrary } from '#/platform/mediaLibrary'
import type { Share } from '#/platform/share'
import { simulatedPhone } from '#/platform/simulatedPhone'

const offer = async (data: ShareData) => {
  try {
    await navigator.share(data)
    return 'shared'
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return 'dismissed'
    throw error
  }
}

export const share: Share = {
  async open({ message, title }, { dialogTitle } = {}) {
    simulatedPhone.record({ kind: 'share', message, title, dialogTitle })
    const outcome = simulatedPhone.settings.share
    if (outcome === 'fails') throw new Error('The share sheet did not open')
    if (outcome) return outcome
    const data = { text: message, title }
    if (navigator.canShare?.(data)) return offer(data)
    // A browser without a share sheet: the text can still be taken along.
    const buttons = [{ text: 'Close', style: 'cancel' }, { text: 'Copy' }] as const
    const pressed = await showCard({ title: dialogTitle ?? title ?? 'Share', message, buttons })
    if (pressed !== 1) return 'dismissed'
    await clipboard.set(message)
    return 'shared'
  },
  async openFile(uri, { dialogTitle, mimeType: type } = {}) {
    const name = decodeURIComponent(uri.split('#/')[1] ?? '') || 'file'
    simulatedPhone.record({ kind: 'share', message: name, dialogTitle })
    const file = new File([await (await fetch(uri)).blob()], name, { type })
    if (navigator.canShare?.({ files: [file] })) await offer({ files: [file] })
    else await mediaLibrary.save(uri, name)
  },
}
