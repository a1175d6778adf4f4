import { requestType } from '#/core/requests/requestType'
import type { BmtWeek, OtsModule } from '#/flights/weeks/records'

export const bmtActions = {
  FETCH_BMT_WEEKS: requestType<object | null | undefined, BmtWeek[]>('FETCH_BMT_WEEKS'),
}

export const otsActions = {
  FETCH_OFFICER_TRAINING_SCHOOL_MODULES: requestType<undefined, OtsModule[]>(
    'FETCH_OFFICER_TRAINING_SCHOOL_MODULES',
  ),
}
