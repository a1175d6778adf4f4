/*
 * Keeps the latest release record in the store under `releaseVersionRecords`. The request type
 * defined here ties the parts together: its answer is written by the reducer and read back through
 * the selector. The types follow the CMS function's return type, so a change there reaches them
 * all.
 */
import { Record, type RecordOf } from 'immutable'
import type { releaseVersionRecord } from '#/core/cms/operations/app'
import { requestType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import type { RootState } from '#/core/store/state'

export type ReleaseVersionRecord = ReturnType<typeof releaseVersionRecord>

export type ReleaseUpdate = NonNullable<ReleaseVersionRecord['updates']>[number]

export const releaseVersionRecordsActions = {
  GET_LATEST_RELEASE_VERSION_RECORD: requestType<
    { includeRecruiterFeatures: boolean },
    ReleaseVersionRecord
  >('GET_LATEST_RELEASE_VERSION_RECORD'),
}

interface ReleaseFields {
  latestReleaseVersionRecord: ReleaseVersionRecord
}

type ReleaseVersionRecordsState = RecordOf<ReleaseFields>

declare module '#/core/store/state' {
  interface RootState {
    releaseVersionRecords: ReleaseVersionRecordsState
  }
}

/**
 * The empty object means that nothing has been fetched yet; `WhatsNewPage` relies on it having no
 * keys.
 */
const ReleaseVersionRecordsState = Record<ReleaseFields>({ latestReleaseVersionRecord: {} })

export const releaseVersionRecords = slice(ReleaseVersionRecordsState(), (on) => {
  on(releaseVersionRecordsActions.GET_LATEST_RELEASE_VERSION_RECORD, (state, record) =>
    state.set('latestReleaseVersionRecord', record),
  )
})

export const selectLatestReleaseVersionRecord = (state: RootState) =>
  state.releaseVersionRecords.latestReleaseVersionRecord
