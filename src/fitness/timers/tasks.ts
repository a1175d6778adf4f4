import { call, put } from 'typed-redux-saga'
import { deviceRecord } from '#/core/device/deviceRecord'
import { all, flag, optional, recordOf } from '#/core/http/schemas'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { everyRequest, latestRequest } from '#/core/requests/register'
import { noLoadingOverlay } from '#/core/requests/request'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { type TimerSettings, timerSettingsActions } from '#/fitness/timers/slice'

/** Shared by all users of the device. */
const stored = deviceRecord<TimerSettings | undefined>(
  'LOCAL_TIMER_SETTINGS',
  undefined,
  optional(
    recordOf({}, all(flag, 'fiveSecDelay', 'beepWhenStarted', 'beepWhenFinished', 'vibrate')),
  ),
)

const getTimerSettings = new AsyncSaga(
  timerSettingsActions.GET_TIMER_SETTINGS,
  function* (): SagaGenerator {
    yield* put(getTimerSettings.success(yield* call(stored.read)))
  },
)

const updateTimerSettings = new AsyncSaga(
  timerSettingsActions.UPDATE_TIMER_SETTINGS,
  function* ({ params: { key, value = false } }): SagaGenerator {
    if (!key) throw new Error('No setting was named')
    const settings = yield* call(() => stored.change((held) => ({ ...held, [key]: value })))
    yield* put(updateTimerSettings.success(settings ?? {}))
  },
  noLoadingOverlay,
).catchWith('Could not save timer setting')

export function* timerSettingsSagas(): SagaGenerator {
  yield* latestRequest(getTimerSettings)
  yield* everyRequest(updateTimerSettings)
}
