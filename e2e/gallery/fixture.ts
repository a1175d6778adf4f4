import { test as base, type Page } from '@playwright/test'
import { buildWeb } from '../../tools/buildWeb.ts'
import { type Services, startServices } from '../services.ts'

/** For tests of widgets alone: `page` starts on the gallery's list of pages. */
export const test = base.extend<object, { services: Services }>({
  services: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the names from the pattern
    async ({}, use) => {
      const services = await startServices(await buildWeb('e2e/gallery/Gallery.tsx'))
      await use(services)
      await services.stop()
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ services }, use) => use(services.url),
})

/** Shows one page of the gallery, or one widget of it, in one palette. */
export async function show(page: Page, name: string, only = '', palette = 'light'): Promise<void> {
  await page.goto(`/?${new URLSearchParams({ page: name, only, palette })}`)
  await page.getByText(`(${palette.toUpperCase()})`).first().waitFor()
}
