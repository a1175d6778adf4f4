import { MODAL_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import type { OtherScreens } from '#/navigation/ScreenSource'

export const coreScreens = {
  [NAV_ROUTES.COMPONENT_LIBRARY_PAGE]: async () =>
    (await import('#/design/library/ComponentLibraryPage')).ComponentLibraryPage,
  [MODAL_ROUTES.GALLERY_MODAL]: async () =>
    (await import('#/components/media/GalleryModal')).GalleryModal,
  [NAV_ROUTES.MENU_PAGE]: async () => (await import('#/navigation/pages/MenuPage')).MenuPage,
  [NAV_ROUTES.SETTINGS_PAGE]: async () =>
    (await import('#/navigation/pages/SettingsPage')).SettingsPage,
  [NAV_ROUTES.UPDATE_APP_PAGE]: async () =>
    (await import('#/core/versions/UpdateAppPage')).UpdateAppPage,
  [NAV_ROUTES.WHATS_NEW_PAGE]: async () =>
    (await import('#/core/releases/WhatsNewPage')).WhatsNewPage,
} satisfies Partial<OtherScreens>
