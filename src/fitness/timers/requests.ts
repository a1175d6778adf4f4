import { requestType } from '#/core/requests/requestType'
import type { TimerSettings } from '#/fitness/timers/records'

export const timerSettingsActions = {
  /** The payload is missing when nothing was stored yet. */
  GET_TIMER_SETTINGS: requestType<undefined, TimerSettings | undefined>('GET_TIMER_SETTINGS'),
  UPDATE_TIMER_SETTINGS: requestType<{ key: keyof TimerSettings; value?: boolean }, TimerSettings>(
    'UPDATE_TIMER_SETTINGS',
  ),
}
