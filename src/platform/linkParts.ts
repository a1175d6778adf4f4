export interface LinkParts {
  /** What follows the app's own address, without slashes around it; empty for the start. */
  path: string
  queryParams: Record<string, string>
}

/** The app's URL scheme, the same as in app.config.ts. */
const SCHEME = 'vantor:'

/** Takes an app link apart. An address outside the app, which answers at `home`, has no parts. */
export const linkParts = (url: string, home: string): LinkParts => {
  const start = [SCHEME, home.replace(/\/+$/, '')].find((own) => url.startsWith(own))
  const rest = start === undefined ? '' : url.slice(start.length)
  const [, path = '', query = ''] = /^(?:\/+([^?#]*))?(?:\?([^#]*))?/.exec(rest) ?? []
  return {
    path: path.replace(/\/+$/, ''),
    queryParams: Object.fromEntries(new URLSearchParams(query)),
  }
}
