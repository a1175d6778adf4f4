import type { ScreenOptions } from '#/core/navigation/screen'

/** A swipe over the code or the number must not leave the page. */
export const ordersOptions = (title: string) =>
  ({ title, gestureEnabled: false }) satisfies ScreenOptions
