import { NAV_ROUTES as N } from '#/core/navigation/routes'
import type { OtherScreens } from '#/navigation/ScreenSource'

export const trainingScreens = {
  [N.OTHER_LINKS_PAGE]: async () =>
    (await import('#/training/otherLinks/OtherLinksPage')).OtherLinksPage,
} satisfies Partial<OtherScreens>
