import type { ScreenTable } from '#/app/screens/table'

export const flightScreens: ScreenTable = {
  ABOUT_BMT_PAGE: async () => (await import('#/flights/weeks/AboutBMTPage')).AboutBMTPage,
  BMT_LANDING: async () => (await import('#/flights/landing/BmtLandingPage')).BmtLandingPage,
  BMT_PHOTO_EXPLANATION_MODAL: async () =>
    (await import('#/flights/landing/BmtPhotoExplanationModal')).BmtPhotoExplanationModal,
  BMT_PHOTOS_FOLDER: async () =>
    (await import('#/flights/photos/BmtPhotosFolderPage')).BmtPhotosFolderPage,
  BMT_SEARCH: async () => (await import('#/flights/search/BmtSearchPage')).BmtSearchPage,
  OFFICER_TRAINING_SCHOOL_PAGE: async () => (await import('#/flights/weeks/OtsPage')).OtsPage,
}
