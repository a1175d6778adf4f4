import type { Page } from '@playwright/test'

/** For tests of widgets alone: `test.use({ alone: GALLERY })`. */
export const GALLERY = 'e2e/gallery/Gallery.tsx'

/** Shows one page of the gallery, or one widget of it, in one palette. */
export async function show(page: Page, name: string, only = '', palette = 'light'): Promise<void> {
  await page.goto(`/?${new URLSearchParams({ page: name, only, palette })}`)
  await page.getByText(`(${palette.toUpperCase()})`).first().waitFor()
}
