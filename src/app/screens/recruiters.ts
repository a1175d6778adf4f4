import type { OtherScreens } from '#/navigation/ScreenSource'

export const recruiterScreens = {
  // Nothing here is built yet.
} satisfies Partial<OtherScreens>
