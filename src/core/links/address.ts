import { config } from '#/core/config/config'

const { urls } = config

/** Links come from messages and pushed data: a script in one would run as the app. */
const openedSchemes = ['http:', 'https:', 'mailto:', 'tel:', 'sms:']

/** What a text is the address of, when it is one that may be opened. */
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
 * An address as analytics may have it. The queries of our own addresses carry names and tokens, and
 * the rest of a mail or phone address is a person's.
 */
export function reportableAddress(text: string) {
  const address = readAddress(text)
  if (!address) return undefined
  if (!isWebPage(address)) return address.protocol
  return ownHosts.includes(address.host) ? address.origin + address.pathname : text
}
