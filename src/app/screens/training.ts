import type { ScreenTable } from '#/app/screens/table'

export const trainingScreens: ScreenTable = {
  OTHER_LINKS_PAGE: async () =>
    (await import('#/training/otherLinks/OtherLinksPage')).OtherLinksPage,
}
