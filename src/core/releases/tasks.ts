/*
 * Fetches the latest release record from the CMS and hands it to the store as the request's
 * success action. If the answer has no record, no success is dispatched and the stored one stays.
 */
import { put } from 'typed-redux-saga'
import { CmsService } from '#/core/cms/CmsService'
import { releaseVersionRecordsActions } from '#/core/releases/slice'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

export const getLatestReleaseVersionRecord = new AsyncSaga(
  releaseVersionRecordsActions.GET_LATEST_RELEASE_VERSION_RECORD,
  function* ({ params }): SagaGenerator {
    const { data: record } = yield* CmsService.getLatestReleaseVersionRecord(
      params.includeRecruiterFeatures,
    )
    if (record) yield* put(getLatestReleaseVersionRecord.success(record))
  },
).catch(function* () {
  // Runs after the token and timeout handlers that `AsyncSaga` adds, so it sees just the errors
  // they throw on.
  yield* put(getLatestReleaseVersionRecord.error("Error getting What's New list"))
})

export function* releaseVersionRecordsSagas(): SagaGenerator {
  yield* latestRequest(getLatestReleaseVersionRecord)
}
