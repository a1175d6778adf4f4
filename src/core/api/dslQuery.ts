import { config } from '#/core/config/config'
import type { HttpResponse } from '#/core/http/HttpRequests'
import { HttpService } from '#/core/http/HttpService'
import { all, flag, listOf, nullable, number, record, recordOf, text } from '#/core/http/schemas'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

/** A query document of the search service. */
export interface SearchQuery {
  from: number
  size: number
  query: object
  sort?: readonly object[]
}

/**
 * What the index holds of a piece of content. It mixes all types, so any field may be missing; fields
 * that are not named here come along unchecked.
 */
export const searchSource = recordOf(
  {},
  {
    vna_type: text,
    id: number,
    ...all(text, 'slug', 'title', 'name', 'type', 'url', 'link', 'component', 'eventTypeCd'),
    ...all(text, 'question', 'answer', 'contentSnippet', 'author', 'imageUrl', 'thumbnailUrl'),
    ...all(text, 'videoId', 'etag', 'publicationDate', 'lastUpdated', 'startDate', 'endDate'),
    ...all(text, 'locationName', 'zipCode'),
    description: nullable(text),
    exchangesData: flag,
    image: nullable(recordOf({}, { url: text })),
  },
)

const searchAnswer = recordOf({
  hits: recordOf({
    hits: listOf(recordOf({ _id: text, _source: record })),
    total: recordOf({ value: number }),
  }),
})

/** Posts a query to the search service, which takes no token. */
export function* dslQuery(
  query: SearchQuery,
): SagaGenerator<HttpResponse<ReturnType<typeof searchAnswer>>> {
  const { status, data } = yield* HttpService.post(config.urls.openSearchUrl, query)
  return { status, data: searchAnswer(data) }
}
