/** Entries without a value are left out. */
export type Query = Readonly<Record<string, string | number | boolean | null | undefined>>

/** Appends a query to a URL, which may already have one. */
export function queryStringURL(url: string, query: Query = {}) {
  const entries = Object.entries(query)
    .filter((entry): entry is [string, string | number | boolean] => entry[1] != null)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(value)}`)
  return entries.length ? `${url}${url.includes('?') ? '&' : '?'}${entries.join('&')}` : url
}

/** The last segment of a path or URL, decoded; as it stands if it was never encoded, such as "100%.pdf". */
export function lastSegment(path: string) {
  const segment = path.slice(path.lastIndexOf('/') + 1)
  try {
    return decodeURIComponent(segment)
  } catch {
    return segment
  }
}

/** Tags a path or query whose values are percent-encoded, so that none can change the URL. */
export function encoded(texts: TemplateStringsArray, ...values: (string | number | boolean)[]) {
  // Encoded or not, these lead to another path when the URL is resolved.
  for (const [index, value] of values.entries())
    if (/^\.\.?$/.test(String(value)) && texts[index]?.endsWith('/'))
      throw new Error(`"${value}" can't be a segment of a path`)
  return String.raw({ raw: texts }, ...values.map(encodeURIComponent))
}
