import { isRecord } from '#/core/http/shapes'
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

const isText = (value: unknown) => typeof value === 'string'

const fields: { [field: string]: (value: unknown) => boolean } = {
  name: isText,
  date: (value) => isText(value) || typeof value === 'number',
  description: isText,
  link: isText,
  updates: Array.isArray,
}

/** Drops what is not as editors are meant to write it. */
export const readRelease = (record: object): ReleaseVersionRecord =>
  Object.fromEntries(
    Object.entries(record)
      .filter(([field, value]) => fields[field]?.(value))
      .map(([field, value]) => [
        field,
        field === 'updates' ? value.filter(isRecord).map(readRelease) : value,
      ]),
  )

export const releaseVersionRecordsActions = {
  GET_LATEST_RELEASE_VERSION_RECORD: requestType<
    { includeRecruiterFeatures: boolean },
    ReleaseVersionRecord
  >('GET_LATEST_RELEASE_VERSION_RECORD'),
}
