/*
 * Gives a test one page for each call of `phoneOf`, signed in as the given account, with the home
 * tab showing.
 */
import type { Page } from '@playwright/test'
import { test as base, expect } from '../fixture.ts'
import type { Account } from '../phone.ts'
import { enter } from './store.ts'

/** Signs further users in, each on a phone of their own. Needs `test.use({ alone: WITH_STORE })`. */
export const test = base.extend<{ phoneOf: (account: Account) => Promise<Page> }>({
  phoneOf: async ({ page: first, browser }, use) => {
    const pages: Page[] = []
    await use(async (account) => {
      // The first call takes the test's own page. Later ones get a new browser context, so that
      // sessions don't mix.
      const page = pages.length ? await (await browser.newContext()).newPage() : first
      pages.push(page)
      if (page !== first) await page.goto('/')
      await enter(page, account)
      await expect(page.getByRole('tab', { name: 'Bottom Menu Home Option' })).toBeVisible()
      return page
    })
    // The first page belongs to the base fixture, so it stays open here.
    for (const page of pages.slice(1)) await page.context().close()
  },
})
