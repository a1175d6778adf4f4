/*
 * Derives the release types from what a CMS function returns, and types a request that takes the
 * recruiter flag and answers with a record.
 */
import type { releaseVersionRecord } from '#/core/cms/operations/app'
import { requestType } from '#/core/requests/requestType'

export type ReleaseVersionRecord = ReturnType<typeof releaseVersionRecord>

export type ReleaseUpdate = NonNullable<ReleaseVersionRecord['updates']>[number]

export const releaseVersionRecordsActions = {
  GET_LATEST_RELEASE_VERSION_RECORD: requestType<
    { includeRecruiterFeatures: boolean },
    ReleaseVersionRecord
  >('GET_LATEST_RELEASE_VERSION_RECORD'),
}
