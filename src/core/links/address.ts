import { config } from '#/core/config/config'

const { urls } = config

/** An allow list: links come from messages and push data, and `javascript:` would run in the app. */
const openedSchemes = ['http:', 'https:', 'mailto:', 'tel:', 'sms:']

/** A host name with a dot and neither a port nor a user, and what a path may follow with. */
const BARE_HOST = /^[^\s:@/?#.]+(\.[^\s:@/?#.]+)+(?=[/?#]|$)/

/** Editors leave out the scheme: "www.site.com/page". */
export function withScheme(text: string) {
  const link = text.trim()
  return BARE_HOST.test(link) ? `https://${link}` : link
}

/** Parses a URL, also one without a scheme; undefined for invalid ones and schemes that aren't allowed. */
export function readAddress(text: string) {
  try {
    const address = new URL(withScheme(text))
    return openedSchemes.includes(address.protocol) ? address : undefined
  } catch {
    return undefined
  }
}

export const hostOf = (text: string) => readAddress(text)?.host

export const isWebPage = ({ protocol }: URL) => protocol.startsWith('http')

const ownHosts = [urls.siteUrl, urls.apiUrl, urls.vdreCmsServiceUrl, urls.vdreCmsServiceApiUrl].map(
  hostOf,
)

/**
 * The URL without personal data, for analytics. Queries of our own URLs hold names and tokens; of mail
 * and phone links only the scheme is left.
 */
export function reportableAddress(text: string) {
  const address = readAddress(text)
  if (!address) return undefined
  if (!isWebPage(address)) return address.protocol
  return ownHosts.includes(address.host) ? address.origin + address.pathname : text
}
