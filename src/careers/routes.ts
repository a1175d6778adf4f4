import type { CareerListing } from '#/careers/components/records'
import type { Career } from '#/careers/records'
import type { NAV_ROUTES } from '#/core/navigation/routes'

declare module '#/core/navigation/params' {
  // A recommendation may open any of these screens without its parameters.
  interface RouteParams {
    [NAV_ROUTES.CAREER_CATEGORIES_PAGE]: { component: string; slogan: string } | undefined
    /** Without a category it shows all careers of the component. */
    [NAV_ROUTES.CAREER_LIST_PAGE]: { component: string; category?: string } | undefined
    [NAV_ROUTES.NEW_CAREER_PAGE]: { career: CareerListing } | undefined
    [NAV_ROUTES.CAREERS_BY_CATEGORY_PAGE]: { category: string } | undefined
    [NAV_ROUTES.CAREER_PAGE]: { category?: string; slug?: string } | undefined
    [NAV_ROUTES.CAREER_QUALIFICATIONS_PAGE]: { career: Career; category?: string } | undefined
    [NAV_ROUTES.CAREER_QUALIFICATIONS_ATP_PAGE]: { career: Career; category?: string } | undefined
  }
}

/** The sister service's careers, as both the menu and the list of careers open them. */
export const halvaneCareers = { component: 'HV', slogan: 'Look further. Reach higher.' }

/** Heads the service's own careers. */
export const valdrenSlogan = 'Find the sky that fits you.'
