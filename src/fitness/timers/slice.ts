import { Record, type RecordOf } from 'immutable'
import { requestType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import type { RootState } from '#/core/store/state'

/** A missing setting is off. */
export interface TimerSettings {
  /** A short countdown before the time runs. */
  readonly fiveSecDelay?: boolean
  readonly beepWhenStarted?: boolean
  readonly beepWhenFinished?: boolean
  readonly vibrate?: boolean
}

export const timerSettingsActions = {
  /** The payload is missing when nothing was stored yet. */
  GET_TIMER_SETTINGS: requestType<undefined, TimerSettings | undefined>('GET_TIMER_SETTINGS'),
  UPDATE_TIMER_SETTINGS: requestType<{ key: keyof TimerSettings; value?: boolean }, TimerSettings>(
    'UPDATE_TIMER_SETTINGS',
  ),
}

interface TimerSettingsFields {
  /** A copy of what the device keeps, once that was read. */
  timerSettings: TimerSettings | undefined
}

type TimerSettingsState = RecordOf<TimerSettingsFields>

declare module '#/core/store/state' {
  interface RootState {
    timerSettings: TimerSettingsState
  }
}

const TimerSettingsState = Record<TimerSettingsFields>({ timerSettings: undefined })

export const timerSettings = slice(TimerSettingsState(), (on) => {
  on(timerSettingsActions.GET_TIMER_SETTINGS, (state, settings) =>
    state.set('timerSettings', settings),
  )
  on(timerSettingsActions.UPDATE_TIMER_SETTINGS, (state, settings) =>
    state.set('timerSettings', settings),
  )
})

export const selectTimerSettings = (state: RootState) => state.timerSettings.timerSettings
