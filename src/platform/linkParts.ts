export interface LinkParts {
  /** What follows the app's own address, without slashes around it; empty for the start. */
  path: string
  queryParams: Record<string, string>
}

const addressed = /^(?:https?|exps?):$/

/** Takes an app link apart, whichever of the app's addresses it is written under. */
export const linkParts = (url: string): LinkParts => {
  const [, scheme = '', rest = '', query = ''] =
    /^([\w+.-]+:)\/\/([^?#]*)\??([^#]*)/.exec(url) ?? []
  // Only addresses of a server have a host; in the app's own scheme the path begins at once.
  const path = addressed.test(scheme) ? rest.replace(/^[^/]*(\/--(?=\/|$))?/, '') : rest
  return {
    path: path.replace(/^\/+|\/+$/g, ''),
    queryParams: Object.fromEntries(new URLSearchParams(query)),
  }
}
