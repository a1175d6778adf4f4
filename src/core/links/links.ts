import { ACTION, type AnalyticsEvent, CATEGORY } from '#/core/analytics/records'
import { allowedDomains, allowedUrls, config } from '#/core/config/config'
import { hostOf, readAddress, reportableAddress } from '#/core/links/address'
import { type Opener, openUrl, openWebBrowser } from '#/core/links/openers'
import { reporter } from '#/core/reporting/reporter'
import { confirm } from '#/platform/confirm'

const { urls } = config

/** Logs an analytics event. */
export type Log = (event: AnalyticsEvent) => void

const hostsOf = (...addresses: string[]) => addresses.flatMap((address) => hostOf(address) || [])

const withAndWithoutWww = (host: string) => {
  const plain = host.replace(/^www\./, '')
  return [plain, `www.${plain}`]
}

const ALLOWED_DOMAINS = new Set([
  ...hostsOf(urls.siteUrl, urls.vdreCmsServiceUrl, urls.vdreCmsServiceApiUrl),
  ...hostsOf(urls.valdrenWebsiteUrl, urls.grwServiceUrl, urls.vdrcHomePage).flatMap(
    withAndWithoutWww,
  ),
  ...allowedDomains,
])
const ALLOWED_URLS = new Set(allowedUrls)

async function showExternalLinkAlert(onContinue: () => void, host: string) {
  const isConfirmed = await confirm({
    title: 'You are leaving the Vantor app',
    message: `Are you sure you want to leave Vantor and go to ${host}?`,
    no: 'Cancel',
    yes: 'Continue',
  })
  if (isConfirmed) onContinue()
}

/** Opens a link, with a confirmation for hosts that aren't on the allow list. */
export function navigateToLink(open: Opener, url: string) {
  const address = readAddress(url)
  // The link isn't reported: it can be part of a private message.
  if (!address) return reporter.captureException(new Error('A link has no address to open'))
  if (ALLOWED_DOMAINS.has(address.host) || ALLOWED_URLS.has(address.href)) return open(url)
  void showExternalLinkAlert(() => open(url), address.host || address.pathname)
}

const openWith = (open: Opener) => (url: string, log?: Log) => {
  log?.({
    category: CATEGORY.EXTERNAL_LINK,
    action: ACTION.CLICK,
    label: reportableAddress(url),
  })
  navigateToLink(open, url)
}

/** Opens a page or document in the in-app browser. */
export const handleOpenLink = openWith(openWebBrowser)

/** Opens a link in the system's default app: a store, a map, a video, an attachment. */
export const handleOpenLinkInBrowser = openWith(openUrl)
