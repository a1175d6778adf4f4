import { call, put, select, takeLatest } from 'typed-redux-saga'
import { CmsService } from '#/core/cms/CmsService'
import { deviceRecord } from '#/core/device/deviceRecord'
import { listOf, number } from '#/core/http/schemas'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { everyRequest, latestRequest } from '#/core/requests/register'
import { noLoadingOverlay } from '#/core/requests/request'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { now } from '#/core/time'
import { noticeActions, selectNotices } from '#/home/notices/slice'

/** The ids of the notices that were dismissed on this device, by any user. */
const dismissed = deviceRecord<readonly number[]>('ALREADY_READ_NOTICES', [], listOf(number))

export const getNotices = new AsyncSaga(
  noticeActions.GET_NOTICES,
  function* (): SagaGenerator {
    const moment = new Date(now()).toISOString()
    const { data } = yield* CmsService.getNotices({
      'filters[startDate][$lte]': moment,
      'filters[endDate][$gte]': moment,
    })
    const ids = yield* call(dismissed.read)
    yield* put(getNotices.success(data.data.filter(({ id }) => !ids.includes(id))))
  },
  noLoadingOverlay,
).catchWith('Error getting notices')

const markNoticeRead = new AsyncSaga(
  noticeActions.MARK_NOTICE_READ,
  function* ({ params: { id } }): SagaGenerator {
    yield* call(() => dismissed.change((ids) => [...ids, id]))
    // Removes the notice without a reload, which takes time and fails without a network.
    const others = (yield* select(selectNotices)).filter((notice) => notice.id !== id)
    yield* put(getNotices.success(others))
    yield* put(markNoticeRead.success())
  },
  noLoadingOverlay,
)

const cleanupAlreadyReadNotices = new AsyncSaga(
  noticeActions.CLEANUP_ALREADY_READ_NOTICES,
  function* (): SagaGenerator {
    if ((yield* call(dismissed.read)).length === 0) return
    const listed = yield* getIdsOfAllNotices()
    if (listed.length === 0) return
    yield* call(() => dismissed.change((ids) => ids.filter((id) => listed.includes(id))))
    yield* put(cleanupAlreadyReadNotices.success())
  },
  noLoadingOverlay,
)

/** Of every page: a notice that is missing on the first one may be on the next. */
function* getIdsOfAllNotices(): SagaGenerator<number[]> {
  const ids: number[] = []
  for (let page = 1, pageCount = 1; page <= pageCount; page++) {
    const { data } = yield* CmsService.getNotices(page > 1 ? { 'pagination[page]': page } : {})
    ids.push(...data.data.map(({ id }) => id))
    pageCount = data.meta?.pagination?.pageCount ?? 1
  }
  return ids
}

export function* noticeSagas(): SagaGenerator {
  yield* latestRequest(getNotices, cleanupAlreadyReadNotices)
  yield* everyRequest(markNoticeRead)
  yield* takeLatest(markNoticeRead.SUCCESS, getNotices.saga as never)
}
