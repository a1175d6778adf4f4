import type { ScreenTable } from '#/app/screens/table'

export const careerScreens: ScreenTable = {
  // Nothing here is built yet.
}
