import { actionType, requestType } from '#/core/requests/requestType'

export const shareContentTypes = {
  BMT_PHOTO: 'BMT_PHOTO',
  CAREER: 'CAREER',
  EVENT: 'EVENT',
  APP: 'APP',
} as const

export interface SharedContent {
  shareContentType: keyof typeof shareContentTypes
  /** A career's slug, an event's or a photo's id. */
  id?: string
  /** Shown below the link. */
  caption?: string
  /** The photo belongs to a training flight. */
  showAlternateBMTPhotos?: boolean
}

export const shareActions = {
  SHARE_CONTENT: requestType<SharedContent>('SHARE_CONTENT'),
  SHARE_REFERRAL: requestType<{ url: string }>('SHARE_REFERRAL'),
  /** A photo's share button was pressed, which counts as a task of the leaderboard. */
  SHARE_BMT_PHOTO: requestType('SHARE_BMT_PHOTO'),
}

/** Dispatched when the share sheet reports success. Android always does. */
export const contentShared = actionType<{ content: SharedContent }>('CONTENT_SHARED')
