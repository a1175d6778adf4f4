import { analytics } from '#/core/analytics/client'
import { isWebPage, readAddress, reportableAddress, withScheme } from '#/core/links/address'
import { reporter } from '#/core/reporting/reporter'
import { browser } from '#/platform/browser'

export type Opener = (url: string) => void

const track = (url: string) => analytics.track('EXTERNAL_LINK', { url: reportableAddress(url) })

const report = (error: unknown) => reporter.captureException(error)

async function reopenIfBusy(url: string, error: unknown) {
  const isBusy =
    error instanceof Error && error.message === 'Another WebBrowser is already being presented.'
  if (!isBusy) throw error
  await browser.dismiss()
  await browser.open(url)
}

/** Opens a page in the in-app browser. */
export const openWebBrowser: Opener = (link) => {
  const url = withScheme(link)
  const address = readAddress(url)
  if (!address) return
  // The in-app browser can't open `tel:`, `sms:` and `mailto:`.
  if (!isWebPage(address)) return openUrl(url)
  track(url)
  browser
    .open(url)
    .catch((error) => reopenIfBusy(url, error))
    .catch(report)
}

/** Opens a URL in the system's default app for it. */
export const openUrl: Opener = (link) => {
  const url = withScheme(link)
  if (!readAddress(url)) return
  track(url)
  browser.openInSystem(url).catch(report)
}
