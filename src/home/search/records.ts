import type { searchSource } from '#/core/api/dslQuery'

/** The types of search results, in the order of the query for all of them. */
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

/** A hit: the content, and its id in the index, such as "events_12". */
export type SearchResult = ReturnType<typeof searchSource> & { searchId: string }

/** The form of the home page that says what to search for. */
export const HOME_FILTER_FORM = 'HOME_FILTER_FORM'

export const EVENT_TYPES = { ALL: 'ALL' } as const

export interface HomeFilters {
  search?: string
  /** The zip code around which events are searched. */
  location?: string
  /** In miles. */
  radius?: number
  eventType?: (typeof EVENT_TYPES)[keyof typeof EVENT_TYPES]
}

export const INITIAL_FILTERS: HomeFilters = { radius: 200, eventType: EVENT_TYPES.ALL }

/** Whether the tray with the filters is open, in the slice `transient`. */
export const SETTINGS_PANEL_OPEN = 'settingsPanelOpen'
