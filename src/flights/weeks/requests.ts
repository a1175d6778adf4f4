import { requestType } from '#/core/requests/requestType'
import type { BmtWeek } from '#/flights/weeks/records'

export const bmtActions = {
  FETCH_BMT_WEEKS: requestType<undefined, BmtWeek[]>('FETCH_BMT_WEEKS'),
}
