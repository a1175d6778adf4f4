/*
 * Moves the exposed app to a screen and reads back where it is. Both functions run inside the
 * page, on the navigation object that the app must have put on the global object.
 */
import type { Page } from '@playwright/test'

interface State {
  type: string
  index: number
  routes: { name: string; state?: State }[]
}

interface Exposed {
  NavigationService: {
    getRootState(): State | undefined
    navigate(name: string, params?: object): void
  }
}

export const navigate = (page: Page, name: string, params?: object) =>
  page.evaluate(
    ([screen, given]) =>
      (globalThis as unknown as Exposed).NavigationService.navigate(screen, given),
    [name, params] as const,
  )

/** The selected tab and its stack, or the modal above it, without the tabs that a screen has inside. */
export const where = (page: Page) =>
  page.evaluate(() => {
    const names: string[] = []
    let state = (globalThis as unknown as Exposed).NavigationService.getRootState()
    // Goes down through the selected route of each navigator, four levels at most. A route without
    // a state ends the walk sooner, and no state at the root gives an empty string.
    while (state && names.length < 4) {
      const { type, routes, index }: State = state
      const open = type === 'stack' ? routes.slice(0, index + 1) : routes.slice(index, index + 1)
      names.push(open.map(({ name }) => name).join(' > '))
      state = routes[index]?.state
    }
    return names.filter((name) => name !== 'AppStack' && name !== 'TabNavView').join(': ')
  })
