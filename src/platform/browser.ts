import { Linking } from 'react-native'

export interface Browser {
  /**
   * Opens the page in a browser inside the app. Fails when it can't; when one is open, with the
   * message "Another WebBrowser is already being presented."
   */
  open(url: string): Promise<void>
  /** Closes the browser inside the app. */
  dismiss(): Promise<void>
  /** Opens the address in the app that the system has registered for it. */
  openInSystem(url: string): Promise<void>
}

export const browser: Browser = {
  async open(url) {
    const { openBrowserAsync, WebBrowserResultType } = await import('expo-web-browser')
    // Keyboards capitalize the first letter of a message, and phones open no "Https://" here.
    const address = url.replace(/^https?:/i, (scheme) => scheme.toLowerCase())
    const { type } = await openBrowserAsync(address)
    if (type === WebBrowserResultType.LOCKED)
      throw new Error('Another WebBrowser is already being presented.')
  },
  async dismiss() {
    const { dismissBrowser } = await import('expo-web-browser')
    await dismissBrowser()
  },
  async openInSystem(url) {
    await Linking.openURL(url)
  },
}
