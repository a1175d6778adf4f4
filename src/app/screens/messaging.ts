import type { OtherScreens } from '#/navigation/ScreenSource'

export const messagingScreens = {
  // Nothing here is built yet.
} satisfies Partial<OtherScreens>
