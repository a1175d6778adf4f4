import type { ScreenTable } from '#/app/screens/table'

export const flightScreens: ScreenTable = {
  // Nothing here is built yet.
}
