import type { NAV_ROUTES } from '#/core/navigation/routes'

declare module '#/core/navigation/params' {
  interface RouteParams {
    [NAV_ROUTES.CAREER_CATEGORIES_PAGE]: { component: string; slogan: string }
    [NAV_ROUTES.CAREER_PAGE]: { category?: string; slug?: string } | undefined
  }
}

/** The sister service's careers, as both the menu and the list of careers open them. */
export const halvaneCareers = { component: 'HV', slogan: 'Look further. Reach higher.' }
