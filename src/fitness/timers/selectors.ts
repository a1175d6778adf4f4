import type { RootState } from '#/core/store/state'

export const selectTimerSettings = (state: RootState) => state.timerSettings.timerSettings
