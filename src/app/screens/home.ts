import type { OtherScreens } from '#/navigation/ScreenSource'

export const homeScreens = {
  // Nothing here is built yet.
} satisfies Partial<OtherScreens>
