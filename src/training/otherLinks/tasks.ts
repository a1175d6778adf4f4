/*
 * Fetches the links from the content service and passes them on as the success of the request,
 * which the slice stores. A failure is reported with the fixed message instead.
 */
import { put } from 'typed-redux-saga'
import { CmsService } from '#/core/cms/CmsService'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { otherLinksActions } from '#/training/otherLinks/slice'

export const getOtherLinks = new AsyncSaga(
  otherLinksActions.GET_OTHER_LINKS,
  function* (): SagaGenerator {
    const { data } = yield* CmsService.getOtherLinks()
    // Naming the constant inside its own definition works because the generator runs only after
    // the assignment.
    yield* put(getOtherLinks.success(data))
  },
).catchWith('Error getting other links for ATP/DEP')

export function* otherLinksSagas(): SagaGenerator {
  yield* latestRequest(getOtherLinks)
}
