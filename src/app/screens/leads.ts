import type { OtherScreens } from '#/navigation/ScreenSource'

export const leadScreens = {
  // Nothing here is built yet.
} satisfies Partial<OtherScreens>
