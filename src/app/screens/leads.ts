import type { ScreenTable } from '#/app/screens/table'

export const leadScreens: ScreenTable = {
  // Nothing here is built yet.
}
