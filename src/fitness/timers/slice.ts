import { Record, type RecordOf } from 'immutable'
import { slice } from '#/core/store/slice'
import type { TimerSettings } from '#/fitness/timers/records'
import { timerSettingsActions as actions } from '#/fitness/timers/requests'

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
  on(actions.GET_TIMER_SETTINGS, (state, settings) => state.set('timerSettings', settings))
  on(actions.UPDATE_TIMER_SETTINGS, (state, settings) => state.set('timerSettings', settings))
})
