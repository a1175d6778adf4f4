/*
 * Maps the route keys for training weeks, photos, flight search and orders to loaders. Each page
 * module is imported on the first call of its loader, so listing a page here does not load it.
 */
import type { ScreenTable } from '#/app/screens/table'

export const flightScreens = {
  ABOUT_BMT_PAGE: async () => (await import('#/flights/weeks/AboutBMTPage')).AboutBMTPage,
  BMT_LANDING: async () => (await import('#/flights/landing/BmtLandingPage')).BmtLandingPage,
  BMT_PHOTO_EXPLANATION_MODAL: async () =>
    (await import('#/flights/landing/BmtPhotoExplanationModal')).BmtPhotoExplanationModal,
  BMT_PHOTOS_FOLDER: async () =>
    (await import('#/flights/photos/BmtPhotosFolderPage')).BmtPhotosFolderPage,
  BMT_SEARCH: async () => (await import('#/flights/search/BmtSearchPage')).BmtSearchPage,
  // Can be opened with a `scannedWeekGroupId`, such as `week-group-3-16`.
  LINK_ORDERS_PAGE: async () => (await import('#/flights/orders/LinkOrdersPage')).LinkOrdersPage,
  // The key spells out what the module and its export shorten to `Ots`.
  OFFICER_TRAINING_SCHOOL_PAGE: async () => (await import('#/flights/weeks/OtsPage')).OtsPage,
  SCAN_WEEK_GROUP_PAGE: async () =>
    (await import('#/flights/orders/ScanWeekGroupPage')).ScanWeekGroupPage,
  SHARE_ORDERS_PAGE: async () => (await import('#/flights/orders/ShareOrdersPage')).ShareOrdersPage,
  // Takes the group's name and the selected group as two separate params.
  SHARE_WEEK_GROUP_PAGE: async () =>
    (await import('#/flights/orders/ShareWeekGroupPage')).ShareWeekGroupPage,
  VIEW_ORDERS_PAGE: async () => (await import('#/flights/orders/ViewOrdersPage')).ViewOrdersPage,
} satisfies ScreenTable
