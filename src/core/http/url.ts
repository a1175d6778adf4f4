/** Entries without a value are left out. */
export type Query = Readonly<Record<string, string | number | boolean | null | undefined>>

/** The address with the query appended, to the query that it may already have. */
export function queryStringURL(url: string, query: Query = {}) {
  const entries = Object.entries(query)
    .filter((entry): entry is [string, string | number | boolean] => entry[1] != null)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(value)}`)
  return entries.length ? `${url}${url.includes('?') ? '&' : '?'}${entries.join('&')}` : url
}

/** A path or query whose values are percent-encoded, so that none of them can ask for more. */
export const encoded = (texts: TemplateStringsArray, ...values: (string | number | boolean)[]) =>
  String.raw({ raw: texts }, ...values.map(encodeURIComponent))
