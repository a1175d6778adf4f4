import type { AppLinks } from '#/platform/appLinks'
import { linkParts } from '#/platform/linkParts'
import { simulatedPhone } from '#/platform/simulatedPhone'

export const appLinks: AppLinks = {
  url(path, queryParams) {
    const url = new URL(path.replace(/^\/*/, '/'), location.origin)
    for (const [name, value] of Object.entries(queryParams ?? {})) url.searchParams.set(name, value)
    return url.href
  },
  parse: (url) => linkParts(url, location.origin),
  async initial() {
    const { href, origin } = location
    // Followed once: the next start is one from the home screen.
    if (href !== `${origin}/`) history.replaceState(null, '', '/')
    return href
  },
  watch: (listener) =>
    simulatedPhone.watch((event) => {
      if (event.kind === 'link') listener(event.url)
    }),
}
