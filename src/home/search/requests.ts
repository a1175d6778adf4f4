import { requestType } from '#/core/requests/requestType'

/** The types of what the search finds. */
export const VNA_TYPES = {
  VDR_CAREER: 'vdrcareersv2',
  VN_LINK: 'vnlinks',
  ALL: 'all',
  CHANNEL: 'channels',
  EVENT: 'events',
  FAQ: 'faqs',
  FLIGHT: 'flightsv2',
  GAME: 'game',
  BRENNICK: 'brennick',
  NEWS: 'newsitems',
  OTS_MODULE: 'otsmodules',
  PACKING_LIST: 'packinglists',
  RELIGIOUS_SERVICE: 'religiousservices',
  RELIGIOUS_SERVICE_INFO: 'religiousserviceinfo',
  VIDEO: 'videos',
} as const

export type VnaType = (typeof VNA_TYPES)[keyof typeof VNA_TYPES]

export const searchActions = {
  /** Searches for what the home page's form holds; `initial: false` loads the next page. */
  SEARCH: requestType<{ type?: VnaType; initial?: boolean } | undefined>('HOME_PAGE_SEARCH'),
}
