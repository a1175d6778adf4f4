/*
 * Maps career route keys to loaders that import a page module when called and pick its named
 * export. `satisfies` checks the entries but keeps the exact keys, which the full table needs to
 * prove that no route is missing.
 */
import type { ScreenTable } from '#/app/screens/table'

export const careerScreens = {
  CAREERS_BY_CATEGORY_PAGE: async () => (await import('#/careers/browse/CareersPage')).CareersPage,
  CAREER_CATEGORIES_PAGE: async () =>
    (await import('#/careers/components/CareerCategoriesPage')).CareerCategoriesPage,
  CAREER_GUIDE: async () => (await import('#/careers/guide/CareerGuidePage')).CareerGuidePage,
  CAREER_LIST_PAGE: async () =>
    (await import('#/careers/components/CareerListPage')).CareerListPage,
  CAREER_PAGE: async () => (await import('#/careers/page/CareerPage')).CareerPage,
  CAREER_QUALIFICATIONS_ATP_PAGE: async () =>
    (await import('#/careers/qualifications/CareerQualificationsATPPage'))
      .CareerQualificationsATPPage,
  CAREER_QUALIFICATIONS_PAGE: async () =>
    (await import('#/careers/qualifications/CareerQualificationsPage')).CareerQualificationsPage,
  NEW_CAREER_PAGE: async () => (await import('#/careers/components/NewCareerPage')).NewCareerPage,
  // The key shortens what the export spells out, so a search for one misses the other.
  VD_CAREERS_PAGE: async () =>
    (await import('#/careers/browse/ValdrenCareersPage')).ValdrenCareersPage,
} satisfies ScreenTable
