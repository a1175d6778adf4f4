import type { ScreenOptions } from '#/core/navigation/screen'
import { LightPalette } from '#/design/palettes'

export const ordersOptions = (title: string) =>
  ({
    title,
    palette: LightPalette,
    // A swipe over the code or the number must not leave the page.
    gestureEnabled: false,
  }) satisfies ScreenOptions
