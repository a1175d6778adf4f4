/*
 * Starts the app and waits until loading gives way to a heading.
 */
import { expect, test } from './fixture.ts'

test('the app opens on its first screen', async ({ page }) => {
  await expect(page.getByLabel('App Loading')).toBeHidden()
  await expect(page.getByRole('heading').first()).toBeVisible()
})
