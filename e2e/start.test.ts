import { expect, test } from './fixture.ts'

test('the app opens', async ({ page }) => {
  await expect(page.getByText('Vantor')).toBeVisible()
})
