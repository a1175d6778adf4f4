/*
 * Asks the guard's site for jobs by specialty code and passes the answer through a schema before
 * returning its list.
 */
import type { GarrowanCareer } from '#/careers/records'
import { config } from '#/core/config/config'
import { HttpService } from '#/core/http/HttpService'
import { all, listOf, recordOf, text } from '#/core/http/schemas'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

const PATH = '/careers/find-your-career/_jcr_content/career-search.results.json'

/**
 * The result type has `url` and `imageUrl` as optional, so readers must check them before use.
 */
const found = recordOf({ item1: listOf(recordOf({}, all(text, 'url', 'imageUrl'))) })

/** Searches the guard's public web site for jobs with a specialty code. */
export function* searchGuardCareers(code: string): SagaGenerator<GarrowanCareer[]> {
  const { data } = yield* HttpService.get(config.urls.grwServiceUrl + PATH, { searchTerm: code })
  return found(data).item1
}
