import type { ScreenTable } from '#/app/screens/table'

export const fitnessScreens: ScreenTable = {
  STOPWATCH_PAGE: async () => (await import('#/fitness/timers/StopwatchPage')).StopwatchPage,
  TIMER_PAGE: async () => (await import('#/fitness/timers/TimerPage')).TimerPage,
}
