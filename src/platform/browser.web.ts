import type { Browser } from '#/platform/browser'
import { simulatedPhone } from '#/platform/simulatedPhone'

let opened: Window | null = null

const openTab = (url: string) => {
  opened = window.open(url, '_blank')
  if (!opened) throw new Error(`The browser would not open a tab for ${url}`)
  // The page that opens must not reach back into the app.
  opened.opener = null
}

const isWebPage = (url: string) => /^https?:$/.test(new URL(url).protocol)

export const browser: Browser = {
  async open(url) {
    simulatedPhone.record({ kind: 'open', url, where: 'browser' })
    if (!isWebPage(url)) throw new Error(`Not the address of a web page: ${url}`)
    openTab(url)
  },
  async dismiss() {
    opened?.close()
  },
  async openInSystem(url) {
    simulatedPhone.record({ kind: 'open', url, where: 'system' })
    if (isWebPage(url)) openTab(url)
    // Anything else but these could be a script that would run as the app.
    else if (/^(mailto|tel|sms|geo|maps):$/.test(new URL(url).protocol)) location.assign(url)
    else throw new Error(`No app opens ${url}`)
  },
}
