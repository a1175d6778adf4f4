import { listOf, type Schema } from '#/core/http/schemas'
import type { SearchResult } from '#/home/search/records'

/**
 * Makes a function that types search results by their content; those that don't match are left out. The
 * same result gives the same record, or a list would draw all its rows again with each page.
 */
export function resultsAs<T>(content: Schema<T>) {
  const parse = listOf(content)
  const parsed = new WeakMap<SearchResult, readonly T[]>()
  return (results: readonly SearchResult[]): T[] =>
    results.flatMap((result) => {
      const known = parsed.get(result) ?? parse([result])
      parsed.set(result, known)
      return known
    })
}
