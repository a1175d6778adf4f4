import type { ScreenTable } from '#/app/screens/table'

export const recruiterScreens: ScreenTable = {
  // Nothing here is built yet.
}
