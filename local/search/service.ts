/*
 * Answers a search request by scoring the documents, dropping those that score zero, ordering the
 * rest and cutting out one page. The query itself is not checked here but as `score` walks through
 * its clauses.
 */
import { wrap } from '../content/service.ts'
import { fields, list, number, optional, unchecked } from '../server/check.ts'
import { anyone, post } from '../server/endpoint.ts'
import type { Service } from '../server/service.ts'
import { score } from './clauses.ts'
import { documents } from './documents.ts'

/**
 * `query` stays unchecked here because its clauses have different shapes, and each checks its own
 * value.
 */
const searchQuery = fields({
  from: optional(number(0)),
  size: optional(number(0, 1000)),
  query: unchecked,
  sort: optional(list(unchecked)),
})

export const search: Service = {
  prefix: '/search',
  wrap,
  endpoints: [
    post('/vantor/_search', anyone, searchQuery, ({ body }) => {
      const { from = 0, size = 10, query, sort = [] } = body
      // Copies take the score, so the shared documents stay unchanged between requests.
      const found = documents
        .map((document) => ({ ...document, _score: score(query, document._source) }))
        .filter(({ _score }) => _score > 0)
        .sort((a, b) => b._score - a._score)
      // Sorting is stable: with one field given, documents that are equal in it stay in the order
      // of their score.
      for (const [field, direction] of sort.flatMap((each) => Object.entries(Object(each)))) {
        const sign = direction === 'desc' ? -1 : 1
        found.sort(
          (a, b) => sign * String(a._source[field]).localeCompare(String(b._source[field])),
        )
      }
      // The total is counted before the cut. With 23 matches, `from` 20 and `size` 10, it is 23
      // while three documents are returned.
      return { hits: { total: { value: found.length }, hits: found.slice(from, from + size) } }
    }),
  ],
}
