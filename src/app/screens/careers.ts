import type { OtherScreens } from '#/navigation/ScreenSource'

export const careerScreens = {
  // Nothing here is built yet.
} satisfies Partial<OtherScreens>
