import { put } from 'typed-redux-saga'
import { CmsService } from '#/core/cms/CmsService'
import { isRecord } from '#/core/http/schemas'
import { type ReleaseVersionRecord, releaseVersionRecordsActions } from '#/core/releases/requests'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

const isText = (value: unknown) => typeof value === 'string'

const fields: { [field: string]: (value: unknown) => boolean } = {
  name: isText,
  date: (value) => isText(value) || typeof value === 'number',
  description: isText,
  link: isText,
  updates: Array.isArray,
}

/** Drops what is not as editors are meant to write it. */
const readRelease = (record: object): ReleaseVersionRecord =>
  Object.fromEntries(
    Object.entries(record)
      .filter(([field, value]) => fields[field]?.(value))
      .map(([field, value]) => [
        field,
        field === 'updates' ? value.filter(isRecord).map(readRelease) : value,
      ]),
  )

export const getLatestReleaseVersionRecord = new AsyncSaga(
  releaseVersionRecordsActions.GET_LATEST_RELEASE_VERSION_RECORD,
  function* ({ params }): SagaGenerator {
    const { data: record } = yield* CmsService.getLatestReleaseVersionRecord(
      params.includeRecruiterFeatures,
    )
    if (record) yield* put(getLatestReleaseVersionRecord.success(readRelease(record)))
  },
).catch(function* () {
  yield* put(getLatestReleaseVersionRecord.error("Error getting What's New list"))
})

export function* releaseVersionRecordsSagas(): SagaGenerator {
  yield* latestRequest(getLatestReleaseVersionRecord)
}
