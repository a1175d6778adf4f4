/**
 * The id in a link to a video of the public video service, as its pages and its "Share" button give
 * them: `watch?v=ID`, `/ID?si=…`, `/embed/ID`. An id alone is returned as it is.
 */
export function videoIdOf(link: string | null | undefined) {
  const [path = '', query] = (link?.trim() ?? '').split(/[?#]/)
  const watched = /(?:^|&)v=([^&]+)/.exec(query ?? '')?.[1]
  return watched ?? path.split('/').findLast(Boolean)
}
