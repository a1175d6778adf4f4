import { dateStartOf, isDateBefore } from '#/core/dates/dates'
import { searchFor } from '#/core/utils/textSearch'
import { QR_TYPES, type QrCode } from '#/qrcodes/records'

export const TALLUX_EVENT_FILTER_ID = 1
export const SAVED_QR_CODES_FILTER_ID = 2
const PAST_TALLUX_EVENT_FILTER_ID = 3
const HIDDEN_QR_CODES_FILTER_ID = 4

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

export const byName = (a: { name?: string }, b: { name?: string }) =>
  (a.name ?? '').localeCompare(b.name ?? '')

/** Events without a readable start come last. */
const startOf = ({ start = '' }: QrCode) => Date.parse(start) || Number.MAX_VALUE

/** The codes made in the app by name, then those of events by date. Other kinds aren't listed. */
export const inListOrder = (codes: readonly QrCode[]) => [
  ...codes.filter(({ qrType }) => qrType === QR_TYPES.VNA).sort(byName),
  ...codes
    .filter(({ qrType }) => qrType === QR_TYPES.TALLUX_EVENT)
    .sort((a, b) => startOf(a) - startOf(b)),
]

const MIN_SEARCH_LENGTH = 2

interface Filter {
  text: string
  quickFilters: readonly QuickFilter[]
}

export function getFilteredQrCodes(
  { text, quickFilters }: Filter,
  codes: readonly QrCode[],
  now: number,
) {
  const matches = searchFor(text)
  const named =
    text.trim().length < MIN_SEARCH_LENGTH ? codes : codes.filter(({ name }) => matches(name))
  if (quickFilters.length === 0) return named
  const selected = new Set(quickFilters.map(({ id }) => id))
  const today = dateStartOf(now, 'day')
  return named.filter((code) => {
    if (code.hidden) return selected.has(HIDDEN_QR_CODES_FILTER_ID)
    if (code.qrType === QR_TYPES.VNA) return selected.has(SAVED_QR_CODES_FILTER_ID)
    if (code.qrType !== QR_TYPES.TALLUX_EVENT) return true
    const isPast = code.end ? isDateBefore(code.end, today) : false
    return selected.has(isPast ? PAST_TALLUX_EVENT_FILTER_ID : TALLUX_EVENT_FILTER_ID)
  })
}
