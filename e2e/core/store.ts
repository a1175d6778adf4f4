import type { Page } from '@playwright/test'
import type { Account } from '../phone.ts'

/** The whole app with its store exposed: `test.use({ alone: WITH_STORE })`. */
export const WITH_STORE = 'e2e/core/App.tsx'

export const dispatch = (page: Page, ...actions: object[]) =>
  page.evaluate((given) => {
    const { store } = globalThis as unknown as { store: { dispatch(action: object): void } }
    for (const action of given) store.dispatch(action)
  }, actions)

const meta = { globalLoad: false, globalErrors: true }

/** Opens a screen in the tab that is in front. */
export const open = (page: Page, route: string, params: object = {}) =>
  dispatch(page, { type: 'NAVIGATE', params: { route, params }, meta })

/** Logs in at the backend and returns the tokens. */
export async function getTokens(page: Page, email: string) {
  const answer = await page.request.post('/backend/auth/auth/login', {
    data: { email, password: 'Passw0rd!' },
  })
  const { token, refresh_token: refreshToken } = (await answer.json()).data
  return { token, refreshToken } as { token: string; refreshToken: string }
}

/** Returns a function that calls the backend as this user and returns the data. */
export async function callsOf(page: Page, email: string) {
  const { token } = await getTokens(page, email)
  const headers = { Authorization: `Bearer ${token}` }
  return async (path: string, method = 'GET', data?: object) => {
    const answer = await page.request.fetch(`/backend${path}`, { method, headers, data })
    return (await answer.json()).data
  }
}

/** Signs in as this user, or enters as a guest, without the login screens. */
export async function enter(page: Page, account?: Account): Promise<void> {
  // Actions before the first screen would be lost.
  await page.getByRole('button', { name: 'Go to Log In Page' }).waitFor()
  const open = { type: 'RESET_AND_NAVIGATE', params: { route: 'AppStack' }, meta }
  if (account) {
    const payload = await getTokens(page, `${account}@demo.test`)
    const begin = { type: 'INIT_AUTH', meta }
    // Last week's league is announced once in a run, over whatever a test does: without one here.
    const noLeague = { type: 'GET_PREVIOUS_LEADERBOARD_SUCCESS', payload: {} }
    await dispatch(page, { type: 'LOGIN_LOCAL_SUCCESS', payload }, noLeague, open, begin)
    // After a reload it comes all the same.
    await page.addLocatorHandler(page.getByRole('dialog', { name: "Last week's results" }), () =>
      page.getByRole('button', { name: 'Dismiss' }).click(),
    )
  } else await dispatch(page, open)
  // Attached, not visible: a modal may cover the tabs already.
  await page.getByRole('tablist', { includeHidden: true }).last().waitFor({ state: 'attached' })
}
