/*
 * Drives the running app from a test through its store and navigation, which the app must have put
 * on the page's global object. `enter` comes first: it waits for the navigation, signs in if an
 * account is given and opens the tabs. After that, `navigate` changes the screen and `where` tells
 * which screens are open.
 */
import { expect, type Page } from '@playwright/test'
import type { Account } from '../phone.ts'

interface State {
  type: string
  index: number
  routes: { name: string; state?: State }[]
}

interface Hands {
  store: { dispatch(action: object): void }
  NavigationService: {
    navigationRef: { isReady(): boolean }
    getRootState(): State
    navigate(name: string, params?: object): void
  }
}

export const dispatch = (page: Page, ...actions: object[]) =>
  page.evaluate((given) => {
    for (const action of given) (globalThis as unknown as Hands).store.dispatch(action)
  }, actions)

/** Opens the signed-in world for this person, or for a guest, without the sign-in pages. */
export async function enter(page: Page, account?: Account) {
  await page.waitForFunction(() =>
    (globalThis as unknown as Hands).NavigationService.navigationRef.isReady(),
  )
  if (account) {
    const data = { email: `${account}@demo.test`, password: 'Passw0rd!' }
    const answer = await page.request.post('/backend/auth/auth/login', { data })
    const { token, refresh_token: refreshToken } = (await answer.json()).data
    // The tokens go in ahead of `INIT_AUTH`, because actions are dispatched in the order given.
    await dispatch(
      page,
      { type: 'LOGIN_LOCAL_SUCCESS', payload: { token, refreshToken } },
      { type: 'INIT_AUTH' },
    )
  }
  await dispatch(page, { type: 'RESET_AND_NAVIGATE', params: { route: 'AppStack' } })
  await expect(page.getByRole('tab', { name: 'Bottom Menu Home Option' })).toBeVisible()
}

export const navigate = (page: Page, name: string, params?: object) =>
  page.evaluate(
    ([screen, given]) => (globalThis as unknown as Hands).NavigationService.navigate(screen, given),
    [name, params] as const,
  )

/** The selected tab and the screens that lie open in it, or the modal or other world above it. */
export const where = (page: Page) =>
  page.evaluate(() => {
    const names: string[] = []
    let state: State | undefined = (globalThis as unknown as Hands).NavigationService.getRootState()
    while (state && names.length < 4) {
      const { type, routes, index }: State = state
      // A stack gives its routes up to the index: A, B and C at index 1 give `A > B`. Other
      // navigators give just the selected route.
      const open = type === 'stack' ? routes.slice(0, index + 1) : routes.slice(index, index + 1)
      names.push(open.map(({ name }) => name).join(' > '))
      state = routes[index]?.state
    }
    // Only exact names are dropped: a level such as `TabNavView > X` stays, so a modal above the
    // tabs is still told.
    return names.filter((name) => name !== 'AppStack' && name !== 'TabNavView').join(': ')
  })
