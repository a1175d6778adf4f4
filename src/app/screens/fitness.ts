import type { ScreenTable } from '#/app/screens/table'

export const fitnessScreens: ScreenTable = {
  // Nothing here is built yet.
}
