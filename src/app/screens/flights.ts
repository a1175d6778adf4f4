import type { OtherScreens } from '#/navigation/ScreenSource'

export const flightScreens = {
  // Nothing here is built yet.
} satisfies Partial<OtherScreens>
