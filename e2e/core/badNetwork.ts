import type { Page, Route } from '@playwright/test'

/** Holds back requests of these addresses until the function that it returns is called. */
export async function holdRequests(page: Page, url: string | RegExp) {
  const { promise: isReleased, resolve: release } = Promise.withResolvers<void>()
  await page.route(url, async (route) => {
    await isReleased
    await route.continue()
  })
  return release
}

/** For `page.route`: the request arrives, and its response doesn't. */
export async function loseResponse(route: Route) {
  await route.fetch()
  await route.abort()
}
