import type { ScreenTable } from '#/app/screens/table'

export const messagingScreens: ScreenTable = {
  // Nothing here is built yet.
}
