import { requestType } from '#/core/requests/requestType'

export interface ReleaseUpdate {
  name: string
  description?: string
  /** Where the update is demonstrated. */
  link?: string
}

/** What a release of the app brought. */
export interface ReleaseVersionRecord {
  name?: string
  date?: string | number
  description?: string
  updates?: ReleaseUpdate[]
}

export const releaseVersionRecordsActions = {
  GET_LATEST_RELEASE_VERSION_RECORD: requestType<
    { includeRecruiterFeatures: boolean },
    ReleaseVersionRecord
  >('GET_LATEST_RELEASE_VERSION_RECORD'),
}
