const isAddress = (text: string) => /^https?:\/\//i.test(text)

/**
 * Divides an address into a fixed beginning, which stands in front of the field, and the rest, which
 * is typed. Whoever has the whole address at hand can paste it just the same.
 */
export function splicePrefix(urlDomain: string) {
  const domain = urlDomain && `${urlDomain}/`
  const prefix = `https://${domain}`

  /** What the field shows. An address that begins otherwise is shown whole. */
  function show(stored: string) {
    const isSpliced = !stored || stored.startsWith(prefix)
    return isSpliced
      ? { innerLabel: domain || prefix, text: stored.slice(prefix.length) }
      : { innerLabel: '', text: stored }
  }

  function whole(typed: string, stored: string) {
    const text = typed.trim()
    if (isAddress(text)) return text
    if (domain && text.startsWith(domain)) return `https://${text}`
    // An address without its beginning, or with half of it, is still being mended.
    const isMended = domain && !show(stored).innerLabel && text.includes('/')
    return isMended ? text : prefix + typed
  }

  return {
    show,
    /** What the form stores once the field, which held `stored`, shows this text. */
    store(typed: string, stored: string) {
      const address = whole(typed, stored)
      return address === prefix ? '' : address
    },
  }
}

/** Case tells nothing in the name of a site, but files and pages can differ in nothing else. */
export const lowerCaseSite = (address = '') =>
  address.replace(/^https?:\/\/[^/?#@]*(?=[/?#]|$)/i, (site) => site.toLowerCase())
