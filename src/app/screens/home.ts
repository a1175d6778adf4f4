import type { ScreenTable } from '#/app/screens/table'

export const homeScreens: ScreenTable = {
  // Nothing here is built yet.
}
