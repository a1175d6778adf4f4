export const TALLUX_EVENT_FILTER_ID = 1
export const SAVED_QR_CODES_FILTER_ID = 2
export const PAST_TALLUX_EVENT_FILTER_ID = 3
export const HIDDEN_QR_CODES_FILTER_ID = 4

export interface QuickFilter {
  id: number
  qrTypes: readonly string[]
  name: string
}

/** What a recruiter can narrow the list of QR codes to. */
export const QR_CODE_QUICK_FILTERS: readonly QuickFilter[] = [
  { id: TALLUX_EVENT_FILTER_ID, qrTypes: ['talluxEvent'], name: 'Tallux Events' },
  { id: SAVED_QR_CODES_FILTER_ID, qrTypes: ['vna'], name: 'Saved QR Codes' },
  { id: PAST_TALLUX_EVENT_FILTER_ID, qrTypes: ['talluxEvent'], name: 'Past Tallux Events' },
  { id: HIDDEN_QR_CODES_FILTER_ID, qrTypes: ['vna', 'talluxEvent'], name: 'Show Hidden' },
]

/** Codes of events that are still to come. */
export const upcomingEventFilters = QR_CODE_QUICK_FILTERS.filter(
  ({ id }) => id === TALLUX_EVENT_FILTER_ID,
)
