import type { OtherScreens } from '#/navigation/ScreenSource'

export const fitnessScreens = {
  // Nothing here is built yet.
} satisfies Partial<OtherScreens>
