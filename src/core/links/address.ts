import { config } from '#/core/config/config'

const { urls } = config

/** An allow list: links come from messages and push data, and `javascript:` would run in the app. */
const openedSchemes = ['http:', 'https:', 'mailto:', 'tel:', 'sms:']

/** Parses a URL; undefined for invalid ones and schemes that aren't allowed. */
export function readAddress(text: string) {
  try {
    const address = new URL(text)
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
