/*
 * Loads the screens that belong to no single feature, such as the menu, the settings and the
 * gallery, each on demand.
 */
import type { ScreenTable } from '#/app/screens/table'

export const coreScreens = {
  COMPONENT_LIBRARY_PAGE: async () =>
    (await import('#/design/library/ComponentLibraryPage')).ComponentLibraryPage,
  GALLERY_MODAL: async () => (await import('#/components/media/GalleryModal')).GalleryModal,
  MENU_PAGE: async () => (await import('#/navigation/pages/MenuPage')).MenuPage,
  SETTINGS_PAGE: async () => (await import('#/navigation/pages/SettingsPage')).SettingsPage,
  // Allows no navigation once open, so tests that go from screen to screen leave it out.
  UPDATE_APP_PAGE: async () => (await import('#/core/versions/UpdateAppPage')).UpdateAppPage,
  WHATS_NEW_PAGE: async () => (await import('#/core/releases/WhatsNewPage')).WhatsNewPage,
} satisfies ScreenTable
