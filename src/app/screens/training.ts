import type { OtherScreens } from '#/navigation/ScreenSource'

export const trainingScreens = {
  // Nothing here is built yet.
} satisfies Partial<OtherScreens>
