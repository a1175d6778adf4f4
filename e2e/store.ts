import { expect, type Page } from '@playwright/test'
import type { Account } from './phone.ts'

/** Sends actions to the store of an app that has put it into the hands of the tests. */
export const dispatch = (page: Page, ...actions: object[]) =>
  page.evaluate((given) => {
    const { store } = globalThis as unknown as { store: { dispatch(action: object): void } }
    for (const action of given) store.dispatch(action)
  }, actions)

/** Asks for a screen, as other screens do. */
export const navigate = (page: Page, route: string, params?: object) =>
  dispatch(page, { type: 'NAVIGATE', params: { route, params } })

/** Brings the app to the home of this person, without the way through the signed-out screens. */
export async function enterAs(page: Page, account: Account) {
  await expect(page.getByLabel('App Loading')).toBeHidden()
  const answer = await page.request.post('/backend/auth/auth/login', {
    data: { email: `${account}@demo.test`, password: 'Passw0rd!' },
  })
  const { token, refresh_token: refreshToken } = (await answer.json()).data
  await dispatch(
    page,
    { type: 'LOGIN_LOCAL_SUCCESS', payload: { token, refreshToken } },
    { type: 'GET_LOGGED_IN_USER' },
  )
  await page.waitForFunction(() => {
    const { store } = globalThis as unknown as {
      store: { getState(): { user: { loggedInUser: object | null } } }
    }
    return store.getState().user.loggedInUser
  })
  await dispatch(page, { type: 'RESET_AND_NAVIGATE', params: { route: 'AppStack' } })
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
}
