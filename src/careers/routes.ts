import type { NAV_ROUTES } from '#/core/navigation/routes'

type Routes = typeof NAV_ROUTES

declare module '#/core/navigation/params' {
  interface RouteParams
    extends Record<Routes['CAREER_CATEGORIES_PAGE'], { component: string; slogan: string }>,
      Record<Routes['CAREER_PAGE'], { category?: string; slug?: string } | undefined> {}
}

/** The sister service's careers, as both the menu and the list of careers open them. */
export const halvaneCareers = { component: 'HV', slogan: 'Look further. Reach higher.' }
